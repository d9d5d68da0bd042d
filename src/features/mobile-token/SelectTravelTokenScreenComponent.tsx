import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import type { RemoteToken } from '@/domain/mobile-token/types';
import { useToggleTokenMutation } from '@/domain/mobile-token/useToggleTokenMutation';
import { useTokenToggleDetailsQuery } from '@/domain/mobile-token/useTokenToggleDetailsQuery';
import { useOnboardingContext } from '@/features/onboarding/OnboardingContext';
import { Button } from '@/ui/components/Button';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';
import { Spinner } from '@/ui/components/Spinner';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { PhoneChoice } from './PhoneChoice';
import { TokenKindChoice } from './TokenKindChoice';
import { TokenToggleInfo } from './TokenToggleInfo';
import { TravelTokenTexts } from './TravelTokenTexts';
import { useTravelTokenSectionId } from './useTravelTokenSectionId';

type TokenKind = RemoteToken['type'];

const texts = TravelTokenTexts.toggleToken;

/** Where the traveller chooses the phone or travel card from which their tickets are inspected. */
export function SelectTravelTokenScreenComponent({ onAfterSave }: { onAfterSave: () => void }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { disable_travelcard } = useRemoteConfigContext();
  const { tokens } = useMobileTokenContext();
  const { data: { toggleLimit } = {} } = useTokenToggleDetailsQuery();
  const { mutate: toggle, isPending, isError } = useToggleTokenMutation();
  useCompleteOnboarding();

  const [tokenInUse] = useState(tokens.find(({ isInspectable }) => isInspectable));
  const [kind, setKind] = useState<TokenKind>(tokenInUse?.type ?? 'mobile');
  const [chosenId, setChosenId] = useState(tokenInUse?.id);
  const chosenToken = tokens.find(({ id }) => id === chosenId);
  const accent = theme.color.background.accent[0];

  const chooseKind = (chosenKind: TokenKind) => {
    if (chosenKind === 'mobile' && chosenToken?.type === 'mobile') return;
    animateNextChange();
    setKind(chosenKind);
    setChosenId(tokens.find(({ type }) => type === chosenKind)?.id);
  };
  const save = () => {
    if (!chosenToken) return;
    if (chosenToken.isInspectable) onAfterSave();
    else toggle({ tokenId: chosenToken.id, bypassRestrictions: false }, { onSuccess: onAfterSave });
  };

  return (
    <FullScreenView
      headerProps={{
        title: t(disable_travelcard ? texts.titleWithoutTravelcard : texts.title),
        leftButton: { type: 'close' },
      }}
      contentColor={accent}
    >
      <View style={styles.content}>
        <TokenKindChoice selected={kind} onSelect={chooseKind} />
        {kind === 'mobile' ? (
          <PhoneChoice selected={chosenToken} onSelect={({ id }) => setChosenId(id)} />
        ) : chosenToken ? null : (
          <MessageInfoBox type="warning" message={t(texts.noTravelCard)} isMarkdown />
        )}
        {isError ? (
          <MessageInfoBox type="error" message={t(dictionary.genericErrorMsg)} a11yLiveRegion="assertive" />
        ) : null}
        {toggleLimit === undefined ? null : <TokenToggleInfo textColor={accent} />}
        {isPending ? (
          <Spinner size="large" color={accent.foreground.primary} />
        ) : (
          <Button
            expanded
            interactiveColor={theme.color.interactive[0]}
            text={t(texts.saveButton)}
            onPress={save}
            disabled={!chosenToken || !toggleLimit}
            testID="confirmSelectionButton"
          />
        )}
      </View>
    </FullScreenView>
  );
}

/** Who has seen the choice needn't be asked again. */
function useCompleteOnboarding() {
  const { completeOnboardingSection } = useOnboardingContext();
  const sectionId = useTravelTokenSectionId();
  const complete = useEffectEvent(() => completeOnboardingSection(sectionId));
  useEffect(() => void complete(), [sectionId]);
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { gap: spacing.medium, padding: spacing.medium },
}));
