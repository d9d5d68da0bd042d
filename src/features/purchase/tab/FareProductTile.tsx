import type { FareProductTypeConfig, ProductTypeTransportModes } from '@/core/configuration/types';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { useTransportColor } from '@/ui/components/transportModes';
import { TicketingTile } from './TicketingTile';

interface FareProductTileProps {
  config: FareProductTypeConfig;
  /** They give the tiles of a group one colour. */
  productGroupTransportModes: ProductTypeTransportModes[];
  onPress: () => void;
  testID: string;
}

/** A kind of ticket. */
export function FareProductTile({
  config: { name, description, illustration },
  productGroupTransportModes: [firstMode],
  ...props
}: FareProductTileProps) {
  return (
    <TicketingTile
      {...props}
      title={useTextForLanguage(name)}
      description={useTextForLanguage(description)}
      illustrationName={illustration}
      transportColor={useTransportColor(firstMode?.mode, firstMode?.subMode)}
    />
  );
}
