import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CameraPreviewRef {
  /** Gives the address of the picture's file; nothing when there is no picture yet. */
  takePhoto: () => Promise<string | undefined>;
}

export interface CameraPreviewProps {
  ref?: Ref<CameraPreviewRef>;
  /** Gets the text of each code in sight, again and again. Without it no codes are read. */
  onCode?: (text: string) => void;
  /** A browser may have no camera, or not be allowed to use it. */
  onMissing?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What the camera on the back of the phone sees. */
export function CameraPreview({ ref, onCode, style }: CameraPreviewProps) {
  const cameraRef = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    takePhoto: async () => (await cameraRef.current?.takePictureAsync())?.uri,
  }));
  return (
    <CameraView
      ref={cameraRef}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      style={style}
    />
  );
}
