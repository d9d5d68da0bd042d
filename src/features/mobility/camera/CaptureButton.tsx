import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { CameraTexts } from './CameraTexts';

interface CaptureButtonProps {
  onCapture: () => void;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  focusRef?: Ref<View>;
}

/** The shutter: a disc within a ring. */
export function CaptureButton({
  onCapture,
  size = 78,
  color = 'rgba(255, 255, 255, 0.8)',
  style,
  focusRef,
}: CaptureButtonProps) {
  const { t } = useTranslation();
  const line = size * 0.05;
  const circle = { borderRadius: size / 2 };
  return (
    <View style={style}>
      <PressableOpacity
        ref={focusRef}
        {...accessibilityProps({ role: 'button', label: t(CameraTexts.takePhoto) })}
        onPress={onCapture}
        style={[{ width: size, height: size, borderWidth: line, borderColor: color }, circle]}
        testID="captureButton"
      >
        <View style={[{ flex: 1, margin: line, backgroundColor: color }, circle]} />
      </PressableOpacity>
    </View>
  );
}
