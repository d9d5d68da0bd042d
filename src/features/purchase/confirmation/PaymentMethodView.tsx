/*
 * Shows one payment method as a radio choice, with its name, brand and, for a stored card, the
 * number and expiry date. Below the selected method it may offer to store a new card. Nothing is
 * kept here: selection and the wish to save come in as props, and presses go back through
 * `onSelect` and `onSetShouldSave`.
 */
import { View } from 'react-native';
import { useAuthContext } from '@/core/auth/AuthContext';
import { paymentMethods } from '@/core/payment/PaymentType';
import { useTranslation } from '@/core/translations/commons';
import { getExpireDate } from '@/domain/payment/getExpireDate';
import { PaymentBrand } from '@/domain/payment/PaymentBrand';
import type { SavedPaymentMethod } from '@/domain/payment/types';
import { humanizePaymentType } from '@/domain/ticketing/humanizePaymentType';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Checkbox } from '@/ui/components/Checkbox';
import { getRadioA11y } from '@/ui/components/getRadioA11y';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { PurchaseConfirmationTexts } from './PurchaseConfirmationTexts';
import { RadioView } from './RadioView';
import { SelectPaymentMethodTexts } from './SelectPaymentMethodTexts';

/**
 * The parent owns both `selected` and `shouldSave`, so a press has no visible effect until it
 * passes new values.
 */
interface PaymentMethodViewProps {
  paymentMethod: SavedPaymentMethod;
  selected: boolean;
  /**
   * Called on each press, also when the method is selected already.
   */
  onSelect: (paymentMethod: SavedPaymentMethod) => void;
  /**
   * Matters just while the save option is shown.
   */
  shouldSave: boolean;
  onSetShouldSave: (shouldSave: boolean) => void;
  /** Its place among the stored cards. */
  index: number;
}

/** One way to pay. A card that is yet to be typed in can be stored. */
export function PaymentMethodView({
  paymentMethod,
  selected,
  onSelect,
  shouldSave,
  onSetShouldSave,
  index,
}: PaymentMethodViewProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { authenticationType } = useAuthContext();
  const { paymentType, recurringCard: card } = paymentMethod;
  const name = humanizePaymentType(paymentType);
  // Stored cards are told apart by position, since several can share a brand: index 0 gives
  // `recurringPayment0`. Other methods use their name, and `index` is ignored.
  const testID = card ? `recurringPayment${index}` : `${name}Button`;
  const { paymentWithStoredCard, paymentWithDefaultServices } = PurchaseConfirmationTexts;
  // The label depends on the card number, not on the card: a stored card without a `masked_pan` is
  // announced by its name alone.
  const label = card?.masked_pan
    ? paymentWithStoredCard.a11yLabel(name, card.masked_pan)
    : paymentWithDefaultServices.a11yLabel(name);
  // Goes by the card itself, so a stored card keeps its own hint even when its number is missing.
  const hint = card ? paymentWithStoredCard.a11yHint : paymentWithDefaultServices.a11Hint;
  // Storing needs a selected method, a customer signed in by phone, a card that isn't stored yet
  // and a payment type that allows it. For a type missing from `paymentMethods` the lookup gives
  // undefined, and the option stays away.
  const canBeStored =
    selected && authenticationType === 'phone' && !card && paymentMethods[paymentType]?.canBeStored;

  return (
    <View style={styles.card}>
      <PressableOpacity
        {...getRadioA11y(t(label), selected, t, false, t(hint))}
        onPress={() => onSelect(paymentMethod)}
        style={styles.choice}
        testID={testID}
      >
        <RadioView checked={selected} />
        <View style={styles.texts}>
          <View style={styles.name}>
            <ThemeText>{name}</ThemeText>
            {card?.masked_pan ? (
              <ThemeText testID={`${testID}Number`}>**** {card.masked_pan}</ThemeText>
            ) : null}
          </View>
          {card?.expires_at ? (
            <ThemeText typography="body__secondary" color="secondary">
              {getExpireDate(card.expires_at)}
            </ThemeText>
          ) : null}
        </View>
        <PaymentBrand paymentType={paymentType} />
      </PressableOpacity>
      {canBeStored ? <SaveOption shouldSave={shouldSave} onChange={onSetShouldSave} /> : null}
    </View>
  );
}

/**
 * Controlled by the parent: `onChange` gets the wanted new value, not the current one.
 */
interface SaveOptionProps {
  shouldSave: boolean;
  onChange: (shouldSave: boolean) => void;
}

/**
 * The whole row acts as one checkbox. The drawn `Checkbox` is hidden from screen readers, as the
 * row already announces label and state, and it would otherwise be met twice.
 */
function SaveOption({ shouldSave, onChange }: SaveOptionProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The hint says what a press would do, not what is set: with `shouldSave` true, the `notSave`
  // text is read.
  const { save_card, save_payment_method_description, a11yHint } = SelectPaymentMethodTexts;
  return (
    <PressableOpacity
      {...accessibilityProps({
        isGrouped: true,
        role: 'checkbox',
        label: t(save_card),
        hint: t(a11yHint[shouldSave ? 'notSave' : 'save']),
        state: { checked: shouldSave },
      })}
      onPress={() => onChange(!shouldSave)}
      style={styles.saveOption}
    >
      <ThemeText color="secondary">{t(save_payment_method_description.text)}</ThemeText>
      <View style={styles.checkbox}>
        <Checkbox
          checked={shouldSave}
          accessibility={accessibilityProps({ isHidden: true })}
          testID="saveCard"
        />
        <ThemeText>{t(save_card)}</ThemeText>
      </View>
    </PressableOpacity>
  );
}

/**
 * The save option has no top padding because the choice above it already ends with
 * `spacing.medium`.
 */
const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  card: {
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[0].background,
  },
  choice: { flexDirection: 'row', alignItems: 'center', padding: spacing.medium },
  texts: { flex: 1, gap: spacing.xSmall },
  name: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.small },
  saveOption: { gap: spacing.medium, padding: spacing.medium, paddingTop: 0 },
  checkbox: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
}));
