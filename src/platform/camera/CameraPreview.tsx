import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CameraPreviewRef {
  /** Gives the address of the picture's file; nothing when there is no picture yet. */
  takePhoto: () => Promise<string | undefined>;
}

export interface CameraPreviewProps {
  ref?: Ref<CameraPreviewRef>;
  /** Gets the text of each code in sight, again and again. Without it no codes are read. */
  onCode?: (text: string) => void;
  /** The camera doesn't start. A browser may also have none, or not be allowed to use it. */
  onMissing?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A simulator never says that its camera has started. */
const LONGEST_START_MS = 5000;

/** What the camera on the back of the phone sees. */
export function CameraPreview({ ref, onCode, onMissing, style }: CameraPreviewProps) {
  const cameraRef = useRef<CameraView>(null);
  const [start] = useState(createStart);
  useImperativeHandle(ref, () => ({
    // Until it has started, the camera takes no pictures, and may end the app on iOS.
    takePhoto: async () => {
      await start.isOver;
      return (await cameraRef.current?.takePictureAsync())?.uri;
    },
  }));
  return (
    <CameraView
      ref={cameraRef}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      onCameraReady={start.finish}
      onMountError={onMissing}
      style={style}
    />
  );
}

function createStart() {
  let finish = () => {};
  const isOver = new Promise<void>((resolve) => {
    finish = resolve;
    setTimeout(resolve, LONGEST_START_MS);
  });
  return { isOver, finish };
}
