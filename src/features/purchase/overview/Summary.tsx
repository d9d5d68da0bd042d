import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ArrowRight } from '@/ui/theme/icons/navigation';

const texts = PurchaseOverviewTexts.summary;

interface SummaryProps {
  /** Both in kroner. */
  price: number;
  originalPrice: number;
  isLoading: boolean;
  /** A section that comes with the price stands above. */
  isPriceExplained: boolean;
  canBuy: boolean;
  summaryButtonText: string;
  onPressBuy: () => void;
}

/** What it costs, and the way on. */
export function Summary({
  price,
  originalPrice,
  isLoading,
  isPriceExplained,
  canBuy,
  summaryButtonText,
  onPressBuy,
}: SummaryProps) {
  const styles = useStyles();
  return (
    <View style={styles.summary}>
      <View style={[styles.prices, !isPriceExplained && styles.withRoomForExplanation]}>
        {isLoading ? <Spinner size="large" /> : <Prices price={price} originalPrice={originalPrice} />}
      </View>
      <Button
        expanded
        text={summaryButtonText}
        rightIcon={{ svg: ArrowRight }}
        disabled={isLoading || !canBuy}
        onPress={onPressBuy}
        testID="goToPaymentButton"
      />
    </View>
  );
}

function Prices({ price, originalPrice }: Pick<SummaryProps, 'price' | 'originalPrice'>) {
  const { t, language } = useTranslation();
  const write = (amount: number) => formatNumberToString(amount, language);
  return (
    <>
      <ThemeText typography="body__primary--bold" testID="offerTotalPriceText">
        {t(texts.price(write(price)))}
      </ThemeText>
      {originalPrice > price ? (
        <ThemeText
          typography="body__tertiary--strike"
          {...accessibilityProps({
            isGrouped: true,
            label: t(texts.ordinaryPriceA11yLabel(write(originalPrice))),
          })}
          testID="offerTotalPriceText"
        >
          {t(texts.price(write(originalPrice)))}
        </ThemeText>
      ) : null}
    </>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  summary: { gap: spacing.medium, marginTop: spacing.medium },
  /** As high as both prices, so that the button stays where it is. Room that is left over stands above them. */
  prices: { minHeight: 44, alignItems: 'center', justifyContent: 'flex-end' },
  withRoomForExplanation: { minHeight: 136 },
}));
