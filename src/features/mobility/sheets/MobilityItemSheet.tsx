import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/translations/commons';
import type { FormFactor } from '@/domain/mobility/enums';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { useOperators } from '@/domain/mobility/useOperators';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

interface Props {
  formFactor: FormFactor;
  icon: Drawing;
  /** Names the operator, where the map knows it. */
  systemId?: string;
  onClose: () => void;
}

/** What kind of vehicle it is, and whose. */
export function MobilityItemSheet({ formFactor, icon, systemId, onClose }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const operator = useOperators().byId(systemId ?? '');
  return (
    <BottomSheetContainer title={t(MobilityTexts.formFactor(formFactor))} onClose={onClose}>
      <ScrollView
        style={[styles.content, { marginBottom: Math.max(bottom, styles.content.marginHorizontal) }]}
      >
        <Section>
          <GenericSectionItem>
            <View style={styles.row}>
              <ThemeIcon svg={icon} size="large" />
              <ThemeText typography="body__primary--bold">
                {operator?.name ?? t(MobilityTexts.unknownOperator)}
              </ThemeText>
            </View>
          </GenericSectionItem>
        </Section>
      </ScrollView>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { marginHorizontal: spacing.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
}));
