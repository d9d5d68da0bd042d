import { View } from 'react-native';
import { StyleSheet } from '@/ui/theme';
import { BusLiveArrow } from '@/ui/theme/icons/navigation';

interface DirectionArrowProps {
  /** Degrees, clockwise from north. */
  vehicleBearing: number;
  /** How far the map is turned. */
  heading: number;
  iconSize: number;
  iconScale: number;
  fill: string;
}

/** Stands at the side of the marker that the vehicle is heading to, and points there. */
export function DirectionArrow({ vehicleBearing, heading, iconSize, iconScale, fill }: DirectionArrowProps) {
  const turn = vehicleBearing - heading;
  const angle = ((90 - turn) * Math.PI) / 180;
  const radius = iconScale * iconSize * 0.7;
  const transform = [
    { translateX: radius * Math.cos(angle) },
    { translateY: -radius * Math.sin(angle) },
    { rotate: `${turn}deg` },
    { scale: iconScale },
  ];
  return (
    <View style={[styles.arrow, { transform }]}>
      {BusLiveArrow({ width: iconSize, height: iconSize, fill })}
    </View>
  );
}

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 2,
  },
});
