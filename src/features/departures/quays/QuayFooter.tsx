import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { SectionSeparator } from '@/ui/components/sections/SectionSeparator';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';

interface QuayFooterProps {
  /** Why there are no departures, or not all. */
  remarks: string[];
  isLoading: boolean;
  /** Leads to more departures. */
  onPressMore?: () => void;
  testID: string;
}

const texts = DeparturesTexts.quaySection;

/** What stands under the departures of a quay. */
export function QuayFooter({ remarks, isLoading, onPressMore, testID }: QuayFooterProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.bottom}>
      {remarks.map((remark) => (
        <View key={remark}>
          <SectionSeparator />
          <GenericSectionItem>
            <ThemeText color="secondary" style={styles.remark}>
              {remark}
            </ThemeText>
          </GenericSectionItem>
        </View>
      ))}
      {isLoading ? (
        <>
          <SectionSeparator />
          <GenericSectionItem>
            <Spinner style={styles.spinner} />
          </GenericSectionItem>
        </>
      ) : null}
      {onPressMore ? (
        <>
          <SectionSeparator />
          <LinkSectionItem
            text={t(texts.moreDepartures)}
            textType="body__primary--bold"
            icon="arrow-right"
            onPress={onPressMore}
            accessibility={{ accessibilityHint: t(texts.a11yToQuayHint) }}
            testID={`${testID}More`}
          />
        </>
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  bottom: {
    marginBottom: spacing.medium,
    borderBottomLeftRadius: border.radius.regular,
    borderBottomRightRadius: border.radius.regular,
    overflow: 'hidden',
  },
  remark: { flex: 1, textAlign: 'center' },
  spinner: { flex: 1 },
}));
