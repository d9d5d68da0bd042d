import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { BonusProduct } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { Checkbox } from '@/ui/components/Checkbox';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { BonusPriceTag } from './BonusPriceTag';
import { BonusProgramTexts } from './BonusProgramTexts';
import { MissingBalanceMessage } from './MissingBalanceMessage';
import { useBonusBalance } from './useBonusBalance';
import { UserBonusBalance } from './UserBonusBalance';

interface Props {
  bonusProduct: BonusProduct;
  isChecked: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Offers to spend points on a ride, to those who have enough of them. */
export function PayWithBonusPointsCheckbox({ bonusProduct, isChecked, onPress, style }: Props) {
  const styles = useStyles();
  const { t, language } = useTranslation();
  const { balance = 0, isMissing, spokenBalance } = useBonusBalance();
  const { amount } = bonusProduct.price;
  const isDisabled = isMissing || balance < amount;
  const description = getTextForLanguage(bonusProduct.paymentDescription, language) ?? '';
  const label = [description, t(BonusProgramTexts.costA11yLabel(amount)), spokenBalance];
  return (
    <View style={style}>
      <Section>
        <GenericClickableSectionItem
          active={isChecked}
          disabled={isDisabled}
          onPress={onPress}
          {...accessibilityProps({
            isGrouped: true,
            role: 'checkbox',
            state: { checked: isChecked, disabled: isDisabled },
            label: label.join(screenReaderPause),
          })}
        >
          <View style={styles.row}>
            <Checkbox checked={isChecked} />
            <View style={styles.texts}>
              <ThemeText>{description}</ThemeText>
              <View style={styles.balance}>
                <ThemeText typography="body__secondary" color="secondary">
                  {t(BonusProgramTexts.youHave).trimEnd()}
                </ThemeText>
                <UserBonusBalance size="small" />
              </View>
            </View>
            <BonusPriceTag amount={amount} style={styles.price} />
          </View>
        </GenericClickableSectionItem>
      </Section>
      {isMissing ? <MissingBalanceMessage style={styles.message} /> : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  texts: { flex: 1 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: spacing.xSmall },
  price: { alignSelf: 'flex-start' },
  message: { marginTop: spacing.medium },
}));
