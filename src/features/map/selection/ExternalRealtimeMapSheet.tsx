import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/translations/commons';
import { MapTexts } from '@/core/translations/MapTexts';
import { openPublishedUrl } from '@/platform/openUrl';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ExternalLink } from '@/ui/theme/icons/navigation';

const texts = MapTexts.externalRealtimeMap.bottomSheet;

interface Props {
  url: string;
  onClose: () => void;
}

/** Leads to the map that shows all buses. */
export function ExternalRealtimeMapSheet({ url, onClose }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { close } = useBottomSheetContext();
  return (
    <BottomSheetContainer title={t(texts.heading)} onClose={onClose}>
      <ScrollView
        style={[styles.content, { marginBottom: Math.max(bottom, styles.content.marginHorizontal) }]}
        contentContainerStyle={styles.items}
      >
        <Section>
          <GenericSectionItem type="spacious">
            <ThemeText>{t(texts.description)}</ThemeText>
          </GenericSectionItem>
        </Section>
        <Button
          expanded
          text={t(texts.button)}
          rightIcon={{ svg: ExternalLink }}
          accessibilityRole="link"
          onPress={() => {
            void openPublishedUrl(url);
            onClose();
            close();
          }}
        />
      </ScrollView>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { marginHorizontal: spacing.medium },
  items: { gap: spacing.medium },
}));
