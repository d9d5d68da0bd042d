import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DashboardTexts } from '@/core/translations/DashboardTexts';
import { dictionary } from '@/core/translations/dictionary';
import { Button } from '@/ui/components/Button';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { StyleSheet, useThemeContext } from '@/ui/theme';

interface CompactFareContractsProps {
  onPressDetails: (fareContractId: string) => void;
  onPressBuy: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The way to the tickets from the travel search. */
export function CompactFareContracts({ onPressBuy, style }: CompactFareContractsProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  return (
    <View style={[styles.column, style]}>
      <ContentHeading text={t(dictionary.navigation.ticketing)} color={theme.color.background.accent[0]} />
      <Button expanded text={t(DashboardTexts.buyButton)} onPress={onPressBuy} testID="buyTicketsButton" />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ column: { gap: spacing.small } }));
