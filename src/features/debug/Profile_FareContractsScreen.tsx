/*
 * Draws sample fare contracts on one scrolling screen: first a reservation, then each sample
 * contract as a card, then the same contracts in full detail. A single moment, taken when the
 * screen mounts, feeds both sample builders, so all samples are dated against the same time. The
 * cards and the details get a callback that does nothing, so pressing them changes nothing on this
 * screen.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAuthContext } from '@/core/auth/AuthContext';
import { DetailsContent } from '@/features/fare-contracts/details/DetailsContent';
import { FareContractOrReservation } from '@/features/fare-contracts/FareContractOrReservation';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { createSampleFareContracts, createSampleReservation } from './samples/sampleFareContracts';

const noop = () => undefined;

/** Tickets that nobody has bought, as the tickets tab shows them. In English only. */
export function Profile_FareContractsScreen() {
  const styles = useStyles();
  const { abtCustomerId } = useAuthContext();
  // The initialiser runs once per mount and the setter is dropped, so later renders reuse the same
  // Date. Calling new Date() directly in the body would hand the builders another time on each
  // render.
  const [now] = useState(() => new Date());
  // Both lists below map over this one array, so the card and the details at the same position
  // show the same contract. Their index keys repeat, but each list is its own array, so they do
  // not clash.
  const fareContracts = createSampleFareContracts(now);
  return (
    <View style={styles.screen}>
      <FullScreenHeader title="Fare Contracts" leftButton={{ type: 'back', withIcon: true }} />
      <ScrollView contentContainerStyle={styles.content}>
        <Heading text="Reservation" />
        <FareContractOrReservation
          fcOrReservation={createSampleReservation(now, abtCustomerId)}
          index={0}
          onPressFareContract={noop}
        />
        <Heading text="Fare Contracts" />
        {fareContracts.map((fareContract, index) => (
          <FareContractOrReservation
            key={index}
            fcOrReservation={fareContract}
            index={index}
            onPressFareContract={noop}
          />
        ))}
        <Heading text="Fare contract details" />
        {fareContracts.map((fareContract, index) => (
          <DetailsContent
            key={index}
            fareContract={fareContract}
            onReceiptNavigate={noop}
            onNavigateToMap={noop}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const Heading = ({ text }: { text: string }) => (
  <ThemeText typography="heading--jumbo" accessibilityRole="header">
    {text}
  </ThemeText>
);

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, backgroundColor: color.background.neutral[1].background },
  content: { gap: spacing.medium, padding: spacing.medium },
}));
