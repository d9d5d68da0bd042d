import { View } from 'react-native';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import type { RemoteToken } from '@/domain/mobile-token/types';
import { RadioBox } from '@/ui/components/RadioBox';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemedTokenPhone, ThemedTokenTravelCard } from '@/ui/theme/themedIllustrations';
import { useHasLargeText } from '@/ui/theme/useFontScale';
import { TravelTokenTexts } from './TravelTokenTexts';

type TokenKind = RemoteToken['type'];

interface TokenKindChoiceProps {
  selected: TokenKind;
  onSelect: (kind: TokenKind) => void;
}

const { zolCard, phone } = TravelTokenTexts.toggleToken.radioBox;

const choices = [
  { kind: 'travel-card', texts: zolCard, Picture: ThemedTokenTravelCard, testID: 'selectTravelcard' },
  { kind: 'mobile', texts: phone, Picture: ThemedTokenPhone, testID: 'selectMobile' },
] as const;

/** The travel card and the phone, side by side, or one above the other when large letters need the width. */
export function TokenKindChoice({ selected, onSelect }: TokenKindChoiceProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { disable_travelcard } = useRemoteConfigContext();
  return (
    <View style={[styles.choices, useHasLargeText() && styles.column]} role="radiogroup">
      {choices
        .filter(({ kind }) => kind === 'mobile' || !disable_travelcard)
        .map(({ kind, texts, Picture, testID }) => (
          <RadioBox
            key={kind}
            type="spacious"
            interactiveColor={theme.color.interactive[2]}
            title={t(texts.title)}
            description={t(texts.description)}
            a11yLabel={t(texts.a11yLabel)}
            a11yHint={t(texts.a11yHint)}
            icon={<Picture />}
            selected={kind === selected}
            onPress={() => onSelect(kind)}
            testID={testID}
          />
        ))}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  choices: { flexDirection: 'row', gap: spacing.medium },
  column: { flexDirection: 'column' },
}));
