/*
 * Draws the box about where the tickets can be inspected, from the state that
 * useMobileTokenContext holds. TravelTokenBox settles the cases one after another: a spinner while
 * loading, a warning with a retry, nothing at all, or the box itself. InspectableTokenBox then
 * draws the token it is handed, or asks for a choice when it gets none. In both cases its button
 * opens Root_SelectTravelTokenScreen, so nothing is changed from within the box.
 */
import { View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import type { RemoteToken } from '@/domain/mobile-token/types';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemedTokenPhone, ThemedTokenTravelCard } from '@/ui/theme/themedIllustrations';
import { useFontScale } from '@/ui/theme/useFontScale';
import { TravelTokenBoxTexts as texts } from './TravelTokenBoxTexts';
import { TravelTokenDeviceTitle } from './TravelTokenDeviceTitle';

interface TravelTokenBoxProps {
  /** Also tells when it is this very phone. */
  showIfThisDevice: boolean;
  /** Also tells of a failure while tickets can still be inspected. */
  alwaysShowErrors: boolean;
}

/** Tells from which phone or travel card the tickets are inspected, and leads to the choice of another. */
export function TravelTokenBox({ showIfThisDevice, alwaysShowErrors }: TravelTokenBoxProps) {
  const { t } = useTranslation();
  const { mobileTokenStatus, isInspectable, tokens, retry } = useMobileTokenContext();

  // Comes first, so that tokens still on their way are not taken for a missing list or a missing
  // choice.
  if (mobileTokenStatus === 'loading') return <Spinner size="large" />;
  // A phone knows by itself that it counts, but not which others there are.
  const isListMissing = mobileTokenStatus === 'fallback' || (isInspectable && tokens.length === 0);
  // The status 'error' warns in either mode, a missing list only with alwaysShowErrors. This has
  // to precede the return of null below: with showIfThisDevice off, a phone that is inspectable
  // would otherwise hide the warning that alwaysShowErrors asks for.
  if (mobileTokenStatus === 'error' || (isListMissing && alwaysShowErrors)) {
    return (
      <MessageInfoBox
        type="warning"
        title={t(texts.errorMessages.tokensNotLoadedTitle)}
        message={t(texts.errorMessages.tokensNotLoaded)}
        onPressConfig={{ text: t(dictionary.retry), action: retry }}
      />
    );
  }
  // An inspectable phone with an empty list also ends here when both props are false, and so shows
  // nothing instead of a request to choose.
  if (isInspectable && !showIfThisDevice) return null;
  // The first inspectable token wins. If there is none, find gives undefined, and the box shows
  // the error text and "Select" instead of "Change".
  return <InspectableTokenBox token={tokens.find((token) => token.isInspectable)} />;
}

function InspectableTokenBox({ token }: { token?: RemoteToken }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const color = theme.color.interactive[2].default;
  // Below the picture when large letters need the width.
  const leastWidth = 120 * useFontScale();
  return (
    <View style={styles.box}>
      {token ? (
        <View style={styles.token}>
          {token.type === 'travel-card' ? (
            <ThemedTokenTravelCard width={90} />
          ) : (
            <ThemedTokenPhone width={90} />
          )}
          <View style={[styles.texts, { flexBasis: leastWidth }]}>
            <ThemeText typography="body__primary--bold" color={color}>
              {t(texts.title) + t(getPlace(token))}
            </ThemeText>
            <TravelTokenDeviceTitle inspectableToken={token} themeTextColor={color} />
          </View>
        </View>
      ) : (
        <MessageInfoText type="error" message={t(texts.errorMessages.noInspectableToken)} textColor={color} />
      )}
      <Button
        expanded
        mode="secondary"
        backgroundColor={color}
        text={t(token ? texts.change : texts.select)}
        onPress={() => openRoute('Root_SelectTravelTokenScreen')}
        testID="changeTokenButton"
      />
    </View>
  );
}

/**
 * The type is tested first, so a card is named as a card whatever its isThisDevice says.
 */
function getPlace({ type, isThisDevice }: RemoteToken) {
  if (type === 'travel-card') return texts.zolcardName;
  return isThisDevice ? texts.thisDeviceSuffix : texts.otherDeviceSuffix;
}

/**
 * The background is the same interactive colour that InspectableTokenBox gives to its texts and
 * button, so the two must change together. In the token row, the texts start from a basis of 120
 * times the font scale, 240 at a scale of 2, wrap below the picture when that does not fit, and
 * then grow to fill their line.
 */
const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  box: {
    gap: spacing.medium,
    padding: spacing.medium,
    borderRadius: border.radius.regular,
    backgroundColor: color.interactive[2].default.background,
  },
  token: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.medium },
  texts: { flexGrow: 1, flexShrink: 1, gap: spacing.xSmall },
}));
