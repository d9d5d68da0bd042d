import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import type { ViolationsReportingProvider } from '@/domain/mobility/types';
import { Button } from '@/ui/components/Button';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { MobilitySheet } from '../sheets/MobilitySheet';
import { ParkingViolationTexts } from './ParkingViolationTexts';
import { ProviderLogo } from './ProviderLogo';

interface Props {
  provider: ViolationsReportingProvider;
  vehicleId: string;
  onReportSubmit: (providerId: number) => void;
}

/** Shows which vehicle was scanned, before it is reported. */
export function VehicleLookupConfirmationBottomSheet({ provider, vehicleId, onReportSubmit }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <MobilitySheet
      title={t(ParkingViolationTexts.vehicleLookup.title)}
      maxHeightValue={0.8}
      footer={
        <Button
          expanded
          // The same in every language.
          text="Send inn rapport"
          onPress={() => onReportSubmit(provider.id)}
          testID="sendReportButton"
        />
      }
    >
      <View style={styles.vehicle}>
        <ProviderLogo provider={provider} />
        <ThemeText style={styles.text}>{vehicleId}</ThemeText>
      </View>
    </MobilitySheet>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  vehicle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.medium },
  text: { flexShrink: 1 },
}));
