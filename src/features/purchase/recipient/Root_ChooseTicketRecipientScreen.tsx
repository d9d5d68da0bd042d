import type { StackScreenProps } from '@react-navigation/stack';
import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { PhoneInputTexts } from '@/core/translations/PhoneInputTexts';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { FETCH_ON_BEHALF_OF_ACCOUNTS_QUERY_KEY } from '@/domain/profile/useFetchOnBehalfOfAccountsQuery';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { RefreshControl } from '@/platform/refreshControl';
import { giveFocus } from '@/ui/accessibility/giveFocus';
import { Button } from '@/ui/components/Button';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Add } from '@/ui/theme/icons/actions';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { ExistingRecipientsList } from './ExistingRecipientsList';
import { NewRecipientSection } from './NewRecipientSection';
import { OnBehalfOfTexts as texts } from './OnBehalfOfTexts';
import type { GeneralError, RecipientError } from './recipientSelection';
import { useRecipientSelectionState } from './useRecipientSelectionState';

type Props = StackScreenProps<RootRouteParams, 'Root_ChooseTicketRecipientScreen'>;

/** The other errors stand under the field that they are about. */
const generalErrors: Record<GeneralError, TranslatedText> = {
  no_recipient_selected: texts.errors.no_recipient_selected,
  unknown_error: PhoneInputTexts.errors.unknown_error,
};

const isGeneral = (error: RecipientError | undefined): error is GeneralError =>
  !!error && error in generalErrors;

/** Who gets the ticket, when it isn't the buyer. */
export function Root_ChooseTicketRecipientScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const queryClient = useQueryClient();
  const headingRef = useRef<View>(null);
  const { state, change, submit, isLookingUp } = useRecipientSelectionState((recipient) => {
    // Something else may have opened while the operator was asked.
    if (!navigation.isFocused()) return;
    openRoute('Root_PurchaseConfirmationScreen', { ...route.params, recipient });
  });
  const themeColor = theme.color.background.accent[0];

  return (
    <View style={styles.page}>
      <FullScreenHeader title={t(texts.chooseReceiver.header)} leftButton={{ type: 'back' }} />
      <KeyboardRoom style={styles.body}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          refreshControl={
            <RefreshControl
              refreshing={false}
              onRefresh={() =>
                queryClient.resetQueries({ queryKey: [FETCH_ON_BEHALF_OF_ACCOUNTS_QUERY_KEY] })
              }
            />
          }
          contentContainerStyle={styles.content}
        >
          <View ref={headingRef} {...accessibilityProps({ isGrouped: true, role: 'header' })}>
            <ThemeText typography="heading--big" color={themeColor} style={styles.centred}>
              {t(texts.chooseReceiver.title)}
            </ThemeText>
          </View>
          <ThemeText color={themeColor} style={styles.centred}>
            {t(PurchaseOverviewTexts.onBehalfOf.sectionSubText)}
          </ThemeText>
          <ExistingRecipientsList
            recipient={state.recipient}
            onSelect={(recipient) => change({ type: 'SELECT_RECIPIENT', recipient })}
            onEmptyRecipients={() => change({ type: 'SELECT_SEND_TO_OTHER' })}
            onDelete={() => giveFocus(headingRef)}
            themeColor={themeColor}
          />
          {state.settingPhone ? (
            <NewRecipientSection state={state} change={change} themeColor={themeColor} />
          ) : (
            <Button
              type="small"
              mode="secondary"
              backgroundColor={themeColor}
              text={t(texts.sendToOtherButton)}
              rightIcon={{ svg: Add }}
              onPress={() => change({ type: 'SELECT_SEND_TO_OTHER' })}
            />
          )}
          {isLookingUp ? (
            <Spinner size="large" color={themeColor.foreground.primary} />
          ) : (
            <>
              {isGeneral(state.error) ? (
                <MessageInfoBox
                  type="error"
                  message={t(generalErrors[state.error])}
                  a11yLiveRegion="polite"
                />
              ) : null}
              <Button
                expanded
                text={t(PurchaseOverviewTexts.summary.button.payment)}
                rightIcon={{ svg: ArrowRight }}
                onPress={submit}
                style={styles.submitButton}
                testID="toPaymentButton"
              />
            </>
          )}
        </ScrollView>
      </KeyboardRoom>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.accent[0].background },
  body: { flex: 1 },
  content: { gap: spacing.medium, padding: spacing.medium },
  submitButton: { marginTop: spacing.medium },
  centred: { textAlign: 'center' },
}));
