import { CameraView } from 'expo-camera';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { isEmulator } from '../deviceInfo';
import { useCameraStart } from './useCameraStart';

export interface CameraPreviewRef {
  /**
   * Waits until the camera has started. Gives the address of the picture's file; nothing once the preview has gone.
   * Fails when no picture comes.
   */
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

/** Android doesn't always tell when another app takes the camera away. A slow phone may need seconds for a picture. */
const LONGEST_CAPTURE_MS = 20_000;
/** An old Android phone may lack the memory for the whole picture: then a smaller one will do. */
const PICTURE_OPTIONS = { quality: 0.9, maxDownsampling: 4 };
/** It makes up its pictures, and never tells that its camera has started. */
const isSimulator = isEmulator && Platform.OS === 'ios';

/** What the camera on the back of the phone sees. */
export function CameraPreview({ ref, onCode, onMissing, style }: CameraPreviewProps) {
  const cameraRef = useRef<CameraView>(null);
  const start = useCameraStart();
  const reportMissing = useEffectEvent(() => onMissing?.());
  useEffect(() => {
    if (isSimulator) start.finish();
    else start.reportIfLate(() => reportMissing());
  }, [start]);
  useImperativeHandle(ref, () => ({
    // Until it has started, the camera takes no pictures, and may end the app on iOS.
    takePhoto: async () => {
      await start.isOver;
      const photo = await Promise.race([cameraRef.current?.takePictureAsync(PICTURE_OPTIONS), giveUp()]);
      return photo?.uri;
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

const giveUp = () =>
  new Promise<never>((_, reject) => setTimeout(reject, LONGEST_CAPTURE_MS, new Error('No picture came')));
