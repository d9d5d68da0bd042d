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
  const drawArrow = (color: string) => (
    <View style={{ transform: [{ rotate: `${turn}deg` }, { scale: iconScale }] }}>
      {BusLiveArrow({ width: iconSize, height: iconSize, fill: color })}
    </View>
  );
  return (
    <View
      style={[
        styles.arrow,
        {
          transform: [{ translateX: radius * Math.cos(angle) }, { translateY: -radius * Math.sin(angle) }],
        },
      ]}
    >
      {/* A shadow style would follow the box, not the arrow. */}
      <View style={styles.shadow}>{drawArrow('#000000')}</View>
      {drawArrow(fill)}
    </View>
  );
}

const styles = StyleSheet.create({
  arrow: { position: 'absolute' },
  shadow: { position: 'absolute', top: 2, opacity: 0.2 },
});
