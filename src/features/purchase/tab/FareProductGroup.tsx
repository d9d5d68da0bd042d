import { View } from 'react-native';
import type { FareProductTypeConfig, ProductTypeTransportModes } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { TransportModes } from '@/ui/components/TransportModesLine';
import { StyleSheet } from '@/ui/theme';
import { FareProductTile } from './FareProductTile';

interface FareProductGroupProps {
  heading?: string;
  transportModes: ProductTypeTransportModes[];
  fareProducts: FareProductTypeConfig[];
  onProductSelect: (config: FareProductTypeConfig) => void;
}

export function FareProductGroup({
  heading,
  transportModes,
  fareProducts,
  onProductSelect,
}: FareProductGroupProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const others = transportModes.length === 0 ? t(FareContractTexts.otherFareContracts) : undefined;
  return (
    <View style={styles.group}>
      <TransportModes
        modes={transportModes}
        iconSize="xSmall"
        textType="body__secondary"
        textColor="primary"
        customTransportModeText={heading ?? others}
      />
      <View style={styles.tiles}>
        {fareProducts.map((config) => (
          <FareProductTile
            key={config.type}
            config={config}
            productGroupTransportModes={transportModes}
            onPress={() => onProductSelect(config)}
            testID={`${config.type}FareProduct`}
          />
        ))}
      </View>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  group: { gap: spacing.medium },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.medium },
}));
