import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { formatPhoneNumber } from '@/core/utils/phoneNumbers';
import { useOpenLogin } from '@/features/login/useOpenLogin';
import { numberToAccessibilityString } from '@/ui/accessibility/spellOut';
import { MessageSectionItem } from '@/ui/components/MessageSectionItem';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { Spinner } from '@/ui/components/Spinner';
import { LogIn, LogOut } from '@/ui/theme/icons/profile';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { ProfileFactSectionItem } from '../ProfileFactSectionItem';
import { ProfileTexts } from '../ProfileTexts';

const { infoItems, linkSectionItems } = ProfileTexts.sections.account;

export function AccountSection({ onPressLogOut }: { onPressLogOut: () => void }) {
  const { t } = useTranslation();
  const analytics = useAnalyticsContext();
  const { isBonusProgramEnabled } = useFeatureTogglesContext();
  const { authenticationType, authStatus, phoneNumber, customerNumber, retryAuth } = useAuthContext();
  const isLoggedIn = authenticationType === 'phone';

  const retry = () => {
    analytics.logEvent('Profile', 'Retry auth');
    retryAuth();
  };

  return (
    <Section>
      {isLoggedIn ? (
        <ProfileFactSectionItem
          name={t(infoItems.phoneNumber)}
          value={phoneNumber && formatPhoneNumber(phoneNumber)}
        />
      ) : null}
      {customerNumber ? (
        <ProfileFactSectionItem
          name={t(infoItems.customerNumber)}
          value={String(customerNumber)}
          spokenValue={numberToAccessibilityString(customerNumber)}
        />
      ) : null}
      {authStatus === 'fetching-id-token' ? (
        <GenericSectionItem>
          <Spinner style={{ flex: 1 }} />
        </GenericSectionItem>
      ) : null}
      {authStatus === 'authenticated' ? null : (
        <MessageSectionItem
          messageType="error"
          message={t(infoItems.claimsError)}
          onPressConfig={{ text: t(dictionary.retry), action: retry }}
        />
      )}
      {isLoggedIn ? (
        <LinkSectionItem
          text={t(linkSectionItems.paymentMethods.label)}
          onPress={() => openRoute('Profile_PaymentMethodsScreen')}
        />
      ) : null}
      <LinkSectionItem
        text={t(linkSectionItems.ticketHistory.label)}
        onPress={() => openRoute('Profile_TicketHistorySelectionScreen')}
        testID="ticketHistoryButton"
      />
      {isBonusProgramEnabled ? (
        <LinkSectionItem
          text={t(linkSectionItems.bonus.label)}
          onPress={() => openRoute('Profile_BonusScreen')}
          testID="BonusButton"
        />
      ) : null}
      {isLoggedIn ? (
        <>
          <LinkSectionItem
            text={t(linkSectionItems.editProfile.label)}
            onPress={() => openRoute('Profile_EditProfileScreen')}
          />
          <LinkSectionItem
            text={t(linkSectionItems.logout.label)}
            icon={<ThemeIcon svg={LogOut} />}
            onPress={onPressLogOut}
            testID="logoutButton"
          />
        </>
      ) : (
        <LogInSectionItem />
      )}
    </Section>
  );
}

/** On its own, as what it needs to know changes every second. */
function LogInSectionItem(props: SectionItemProps) {
  const { t } = useTranslation();
  const openLogin = useOpenLogin('slide-from-bottom');
  return (
    <LinkSectionItem
      {...props}
      text={t(linkSectionItems.login.label)}
      icon={<ThemeIcon svg={LogIn} />}
      onPress={openLogin}
      testID="loginButton"
    />
  );
}
