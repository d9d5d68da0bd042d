import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { useListRecurringPaymentsQuery } from '@/domain/payment/useListRecurringPaymentsQuery';
import { useRegisterCard } from '@/domain/payment/useRegisterCard';
import { RefreshControl } from '@/platform/refreshControl';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { ScreenHeading } from '@/ui/components/ScreenHeading';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet } from '@/ui/theme';
import { Add } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { Card } from './Card';
import { PaymentMethodsTexts as texts } from './PaymentMethodsTexts';
import { useDeleteRecurringPaymentMutation } from './useDeleteRecurringPaymentMutation';

/** The stored cards. */
export function Profile_PaymentMethodsScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { data: cards = [], isFetching, isError, refetch } = useListRecurringPaymentsQuery();
  const deletion = useDeleteRecurringPaymentMutation();
  const { registerCard, hasCancelFailed } = useRegisterCard();

  return (
    <FullScreenView
      headerProps={{ title: t(texts.header.title), leftButton: { type: 'back', withIcon: true } }}
      parallaxContent={(focusRef) => <ScreenHeading ref={focusRef} text={t(texts.header.title)} />}
      refreshControl={<RefreshControl refreshing={isFetching} onRefresh={refetch} />}
    >
      <View style={styles.content}>
        {isError || deletion.isError || hasCancelFailed ? (
          <MessageInfoBox type="error" message={t(texts.genericError)} a11yLiveRegion="polite" />
        ) : null}
        {cards.length > 0 ? (
          <Section>
            {cards.map((card) => (
              <Card key={card.id} card={card} onDelete={() => deletion.mutate(card.id)} />
            ))}
          </Section>
        ) : null}
        {cards.length === 0 && !isError && !isFetching ? (
          <MessageInfoBox type="info" message={t(texts.noStoredCards)} a11yLiveRegion="polite" />
        ) : null}
        <Section>
          <LinkSectionItem
            text={t(texts.addPaymentMethod)}
            icon={<ThemeIcon svg={Add} />}
            onPress={registerCard}
          />
        </Section>
        <MessageInfoBox type="info" message={t(texts.vippsInfo)} />
      </View>
    </FullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { margin: spacing.medium, gap: spacing.medium },
}));
