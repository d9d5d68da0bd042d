import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useTranslation } from '@/core/translations/commons';
import { type SavedPaymentMethod, SavedPaymentMethodType } from '@/domain/payment/types';
import { usePreviousPaymentMethods } from '@/domain/payment/usePreviousPaymentMethods';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { Button } from '@/ui/components/Button';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Confirm } from '@/ui/theme/icons/actions';
import { PaymentMethodView } from './PaymentMethodView';
import { SelectPaymentMethodTexts as texts } from './SelectPaymentMethodTexts';

interface SelectPaymentMethodSheetProps {
  currentOptions: { paymentMethod?: SavedPaymentMethod; shouldSavePaymentMethod?: boolean };
  onSelect: (paymentMethod: SavedPaymentMethod, shouldSave: boolean) => void;
}

export function SelectPaymentMethodSheet({ currentOptions, onSelect }: SelectPaymentMethodSheetProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { paymentTypes } = useFirestoreConfigurationContext();
  const { recurringPaymentMethods: storedCards = [] } = usePreviousPaymentMethods();
  const [selected, setSelected] = useState(currentOptions.paymentMethod);
  const [shouldSave, setShouldSave] = useState(!!currentOptions.shouldSavePaymentMethod);
  const saving = { shouldSave, onSetShouldSave: setShouldSave };

  return (
    <BottomSheetContainer title={t(texts.header.text)} fullHeight>
      <ScrollView contentContainerStyle={styles.list} style={styles.scroll}>
        {paymentTypes.map((paymentType, index) => (
          <PaymentMethodView
            key={paymentType}
            paymentMethod={{ savedType: SavedPaymentMethodType.Normal, paymentType }}
            selected={!!selected && !selected.recurringCard && selected.paymentType === paymentType}
            onSelect={(paymentMethod) => {
              setSelected(paymentMethod);
              setShouldSave(false);
            }}
            index={index}
            {...saving}
          />
        ))}
        {storedCards.length > 0 ? (
          <View {...accessibilityProps({ isGrouped: true, role: 'header' })}>
            <ContentHeading text={t(texts.saved_cards.text)} style={{ alignItems: 'center' }} />
          </View>
        ) : null}
        {storedCards.map((paymentMethod, index) => (
          <PaymentMethodView
            key={paymentMethod.recurringCard?.id}
            paymentMethod={paymentMethod}
            selected={
              !!selected?.recurringCard && selected.recurringCard.id === paymentMethod.recurringCard?.id
            }
            onSelect={setSelected}
            index={index}
            {...saving}
          />
        ))}
      </ScrollView>
      <FullScreenFooter>
        <Button
          expanded
          interactiveColor={theme.color.interactive[0]}
          text={t(texts.confirm_button.text)}
          accessibilityHint={t(texts.confirm_button.a11yhint)}
          rightIcon={{ svg: Confirm }}
          disabled={!selected}
          onPress={() => selected && onSelect(selected, shouldSave)}
          testID="confirmButton"
        />
      </FullScreenFooter>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  scroll: { flex: 1 },
  list: { gap: spacing.small, paddingHorizontal: spacing.medium, paddingBottom: spacing.medium },
}));
