import { View } from 'react-native';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ThemedCityBike } from '@/ui/theme/themedIllustrations';
import { BonusProducts } from './BonusProducts';
import { BonusProgramTexts } from './BonusProgramTexts';
import { MissingBalanceMessage } from './MissingBalanceMessage';
import { useBonusBalance } from './useBonusBalance';
import { UserBonusBalance } from './UserBonusBalance';

const texts = BonusProgramTexts.bonusProfile;

/** The traveller's points, and what they buy. */
export function Profile_BonusScreen() {
  const styles = useStyles();
  const { t } = useTranslation();
  const { authenticationType } = useAuthContext();
  return (
    <FullScreenView
      headerProps={{ title: t(texts.header.title), leftButton: { type: 'back', withIcon: true } }}
    >
      <View style={styles.content}>
        {authenticationType !== 'phone' ? (
          <MessageInfoBox type="warning" message={t(texts.noProfile)} />
        ) : null}
        <UserBonusBalanceSection />
        <ContentHeading text={t(texts.spendPoints.heading)} />
        <BonusProducts />
        <ContentHeading text={t(texts.readMore.heading)} />
        <HowBonusWorks />
      </View>
    </FullScreenView>
  );
}

function UserBonusBalanceSection() {
  const styles = useStyles();
  const { t } = useTranslation();
  const { isMissing, spokenBalance } = useBonusBalance();
  return (
    <>
      <Section>
        <GenericSectionItem>
          <View style={styles.balanceRow}>
            <View style={styles.text} {...accessibilityProps({ isGrouped: true, label: spokenBalance })}>
              <View style={styles.balance}>
                <UserBonusBalance size="large" />
              </View>
              <ThemeText typography="body__secondary" color="secondary">
                {t(texts.yourBonusPoints)}
              </ThemeText>
            </View>
            <ThemedCityBike />
          </View>
        </GenericSectionItem>
      </Section>
      {isMissing ? <MissingBalanceMessage /> : null}
    </>
  );
}

function HowBonusWorks() {
  const styles = useStyles();
  const { howBonusWorks } = useFirestoreConfigurationContext().bonusTexts ?? {};
  return (
    <Section>
      <GenericSectionItem>
        <View style={styles.explanation}>
          <ThemedCityBike />
          <View style={styles.text}>
            <ThemeText typography="body__primary--bold">{useTextForLanguage(howBonusWorks?.title)}</ThemeText>
            <ThemeText typography="body__secondary" color="secondary">
              {useTextForLanguage(howBonusWorks?.description)}
            </ThemeText>
          </View>
        </View>
      </GenericSectionItem>
    </Section>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing, typography }) => ({
  content: { gap: spacing.small, margin: spacing.medium },
  balanceRow: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.small,
  },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.medium,
    minHeight: typography['body__primary--jumbo'].lineHeight,
  },
  explanation: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  text: { flex: 1, gap: spacing.xSmall },
}));
