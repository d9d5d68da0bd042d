import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { getExpireDate } from '@/domain/payment/getExpireDate';
import { PaymentBrand } from '@/domain/payment/PaymentBrand';
import type { RecurringPayment } from '@/domain/payment/types';
import { humanizePaymentType } from '@/domain/ticketing/humanizePaymentType';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Delete } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { PaymentMethodsTexts as texts } from './PaymentMethodsTexts';

type CardProps = SectionItemProps & { card: RecurringPayment; onDelete: () => void };

/** A stored card, which can be removed. */
export function Card({ card, onDelete, ...props }: CardProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { topContainer } = useSectionItem(props);
  const { payment_type, masked_pan, expires_at } = card;
  const brand = humanizePaymentType(payment_type);

  const askToDelete = () =>
    destructiveAlert({
      alertTitleString: t(texts.deleteModal.title),
      alertMessageString: t(texts.deleteModal.message),
      cancelAlertString: t(texts.deleteModal.cancelButton),
      confirmAlertString: t(texts.deleteModal.confirmButton),
      destructiveArrowFunction: onDelete,
    });

  return (
    <View style={[topContainer, styles.row]}>
      <View style={styles.texts}>
        <ThemeText {...accessibilityProps({ label: t(texts.a11y.cardInfo(brand, masked_pan)) })}>
          {[brand, masked_pan && `**** ${masked_pan}`].filter(Boolean).join(' ')}
        </ThemeText>
        {expires_at ? (
          <ThemeText typography="body__secondary" color="secondary">
            {getExpireDate(expires_at)}
          </ThemeText>
        ) : null}
      </View>
      <PaymentBrand paymentType={payment_type} />
      <PressableOpacity
        {...accessibilityProps({
          isGrouped: true,
          role: 'button',
          label: t(texts.a11y.deleteCardIcon(brand, masked_pan)),
        })}
        onPress={askToDelete}
        hitSlop={12}
      >
        <ThemeIcon
          svg={Delete}
          customSize={21}
          color={theme.color.interactive.destructive.default.background}
        />
      </PressableOpacity>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  texts: { flex: 1, gap: spacing.xSmall },
}));
