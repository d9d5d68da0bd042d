/*
 * Shows the state of the mobile token on this phone and of the remote tokens, with buttons to
 * create, reload, renew, wipe or remove them. Everything is read from the token context, and the
 * operations go back to it, so the page holds no state of its own. Rejected debug operations are
 * reported to Bugsnag instead of being left as unhandled rejections.
 */
import { View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTimeContext } from '@/core/time/TimeContext';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import { Button } from '@/ui/components/Button';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';
import { DebugTokenServerAddress } from './DebugTokenServerAddress';
import { Inspector } from './Inspector';

/**
 * Takes milliseconds since 1970 and writes UTC: 0 becomes "1970-01-01T00:00:00.000Z". A time that
 * is not a valid date, such as NaN, makes toISOString throw, and here that would happen during
 * render.
 */
const toIsoText = (time: number) => new Date(time).toISOString();

export function MobileTokenTools() {
  const { nativeToken, mobileTokenStatus, isInspectable, retry, debug } = useMobileTokenContext();
  // Validity times, wiping and renewing depend on a native token and are left out without one.
  // Creating and reloading are offered in either case, so there is a way on from having no token.
  // Statuses and errors are put in template strings, which print a missing one as "undefined".
  return (
    <Inspector title="Mobile token state">
      {nativeToken ? (
        <>
          <ThemeText>{`Token id: ${nativeToken.tokenId}`}</ThemeText>
          <ThemeText>{`Token start: ${toIsoText(nativeToken.validityStart)}`}</ThemeText>
          <ThemeText>{`Token end: ${toIsoText(nativeToken.validityEnd)}`}</ThemeText>
        </>
      ) : null}
      <ThemeText>{`Mobile token status: ${mobileTokenStatus}`}</ThemeText>
      <ThemeText>{`IsInspectable: ${isInspectable}`}</ThemeText>
      <ThemeText>{`Native token status: ${debug.nativeTokenStatus}`}</ThemeText>
      <ThemeText>{`Native token error: ${debug.nativeTokenError}`}</ThemeText>
      <ThemeText>{`Remote tokens status: ${debug.remoteTokensStatus}`}</ThemeText>
      <ThemeText>{`Remote tokens error: ${debug.remoteTokenError}`}</ThemeText>
      <ServerTime />
      <Button
        expanded
        text="Create new token"
        onPress={() => void debug.createToken().catch(notifyBugsnag)}
      />
      <Button expanded text="Reload token(s)" onPress={retry} />
      {nativeToken ? (
        <>
          <Button expanded text="Wipe token" onPress={() => void debug.wipeToken().catch(notifyBugsnag)} />
          <Button expanded text="Renew token" onPress={() => void debug.renewToken().catch(notifyBugsnag)} />
        </>
      ) : null}
      <Section>
        <ExpandableSectionItem text="Remote tokens" showIconText expandContent={<RemoteTokens />} />
        <ExpandableSectionItem
          text="Modify Server Endpoint"
          showIconText
          expandContent={<DebugTokenServerAddress />}
        />
      </Section>
    </Inspector>
  );
}

/** On its own, since it changes each second. */
const ServerTime = () => <ThemeText>{`Now: ${toIsoText(useTimeContext().serverNow)}`}</ThemeText>;

/**
 * Reads the context itself, so it can be passed as expandContent without props.
 */
function RemoteTokens() {
  const { tokens, debug } = useMobileTokenContext();
  const { spacing } = useThemeContext().theme;
  // Fields are listed generically, so a new field of a token appears without a change here.
  // JSON.stringify keeps nested values readable, where plain interpolation would print "[object
  // Object]"; strings therefore appear in quotes.
  return (
    <View style={{ gap: spacing.large }}>
      {tokens.map((token) => (
        <View key={token.id}>
          {Object.entries(token).map(([field, value]) => (
            <ThemeText key={field}>{`${field}: ${JSON.stringify(value)}`}</ThemeText>
          ))}
          <Button
            expanded
            text="Remove"
            style={{ marginTop: spacing.small }}
            onPress={() => void debug.removeRemoteToken(token.id).catch(notifyBugsnag)}
          />
        </View>
      ))}
    </View>
  );
}
