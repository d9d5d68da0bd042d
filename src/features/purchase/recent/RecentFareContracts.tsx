import { ScrollView, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { RecentFareContract, type RecentFareContractProps } from './RecentFareContract';
import { RecentFareContractsTexts } from './RecentFareContractsTexts';
import type { RecentFareContractEntry } from './recentPurchases';

const { titles, repeatPurchase } = RecentFareContractsTexts;

interface RecentFareContractsProps extends Pick<RecentFareContractProps, 'onSelect'> {
  recentFareContracts: RecentFareContractEntry[];
  loading: boolean;
}

/** The last purchases side by side. */
export function RecentFareContracts({ recentFareContracts, loading, onSelect }: RecentFareContractsProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  if (loading) {
    return (
      <View {...accessibilityProps({ isGrouped: true, label: t(titles.loading) })} style={styles.loading}>
        <ThemeText>{t(titles.loading)}</ThemeText>
        <Spinner />
      </View>
    );
  }
  if (recentFareContracts.length === 0) return null;
  return (
    <View>
      <ContentHeading text={t(repeatPurchase.label)} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.strip}
        testID="recentTicketsScrollView"
      >
        {recentFareContracts.map((recentFareContract, index) => (
          <RecentFareContract
            key={recentFareContract.id}
            recentFareContract={recentFareContract}
            onSelect={onSelect}
            testID={`recent${index}`}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  loading: { alignItems: 'center', gap: spacing.medium, marginVertical: spacing.xLarge },
  strip: { gap: spacing.medium, padding: spacing.medium },
}));
