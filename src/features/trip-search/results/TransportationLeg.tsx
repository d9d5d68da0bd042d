import type { StyleProp, ViewStyle } from 'react-native';
import { isLineFlexibleTransport } from '@/domain/transit/lineNames';
import type { Leg } from '@/domain/transit/tripTypes';
import { TransportationIconBox } from '@/ui/components/TransportationIconBox';

/** A ride: what comes, and its number. */
export const TransportationLeg = ({ leg, style }: { leg: Leg; style?: StyleProp<ViewStyle> }) => (
  <TransportationIconBox
    type="standard"
    mode={leg.mode}
    subMode={leg.line?.transportSubmode}
    isFlexible={isLineFlexibleTransport(leg.line)}
    lineNumber={leg.line?.publicCode}
    style={style}
    testID={`${leg.mode}Leg`}
  />
);
