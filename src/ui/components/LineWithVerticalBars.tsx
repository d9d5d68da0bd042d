import { type StyleProp, View, type ViewStyle, useWindowDimensions } from 'react-native';
import { Sliding } from '@/platform/Sliding';
import { Path, Svg } from '@/platform/svg';
import { useThemeContext } from '@/ui/theme';

interface LineWithVerticalBarsProps {
  backgroundColor: string;
  animate?: boolean;
  style?: StyleProp<ViewStyle>;
}

const HEIGHT = 12;
const DISTANCE = 72;
/** How far a slanted bar reaches. */
const REACH = 19;

/** A stripe with slanted bars that slide through it: no picture of it would do that. */
export function LineWithVerticalBars({ backgroundColor, animate = true, style }: LineWithVerticalBarsProps) {
  const { theme } = useThemeContext();
  const { width } = useWindowDimensions();
  // One more than there is room for: it comes in while the first goes out.
  const bars = Array.from({ length: Math.ceil(width / DISTANCE) + 1 }, (_, index) => index * DISTANCE);
  return (
    <View style={[{ height: HEIGHT, backgroundColor, overflow: 'hidden', pointerEvents: 'none' }, style]}>
      <Sliding distance={DISTANCE} isMoving={animate}>
        <Svg width={bars.length * DISTANCE} height={HEIGHT} style={{ marginLeft: -REACH }}>
          <Path
            d={bars.map((left) => `M${left + 7} 0h12l-7 ${HEIGHT}h-12z`).join('')}
            fill={theme.color.background.neutral[0].background}
          />
        </Svg>
      </Sliding>
    </View>
  );
}
