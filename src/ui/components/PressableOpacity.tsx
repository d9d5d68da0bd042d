export {
  PlatformPressable as PressableOpacity,
  type PlatformPressableProps as PressableOpacityProps,
} from '@/platform/PlatformPressable';
