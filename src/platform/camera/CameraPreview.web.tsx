import { type RefObject, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { keepTrying } from '../keepTrying';
import type { CameraPreviewProps } from './CameraPreview';
import { toPhotoAddress } from './toPhotoAddress';
import { type CameraStart, useCameraStart } from './useCameraStart';

type VideoRef = RefObject<HTMLVideoElement | null>;

const PAUSE_BETWEEN_READS_MS = 150;
/** A code as large as the outline is still read, and the phone stays cool. */
const READ_WIDTH = 480;

export function CameraPreview({ ref, onCode, onMissing, style }: CameraPreviewProps) {
  const videoRef = useRef<HTMLVideoElement>(null);
  const start = useCameraStart();
  useCameraStream(videoRef, start, onMissing);
  useCodeReader(videoRef, onCode);
  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      await start.isOver;
      return takePhoto(videoRef.current);
    },
  }));
  return (
    <View style={style}>
      <video
        ref={videoRef}
        autoPlay
        muted
        playsInline
        aria-hidden
        onLoadedData={start.finish}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </View>
  );
}

/** The browser asks for the permission by itself. */
function useCameraStream(videoRef: VideoRef, start: CameraStart, onMissing?: () => void) {
  const reportMissing = useEffectEvent(() => onMissing?.());
  useEffect(() => {
    let stream: MediaStream | undefined;
    let isOver = false;
    const stop = () => stream?.getTracks().forEach((track) => track.stop());
    const open = async () => {
      stream = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } },
      });
      if (isOver) return stop();
      if (videoRef.current) videoRef.current.srcObject = stream;
      start.reportIfLate(() => reportMissing());
      // Its last picture would stay in sight.
      stream.getTracks().forEach((track) => track.addEventListener('ended', () => reportMissing()));
    };
    open().catch(() => {
      if (!isOver) reportMissing();
    });
    return () => {
      isOver = true;
      stop();
    };
  }, [videoRef, start]);
}

/** Few browsers read codes by themselves. */
function useCodeReader(videoRef: VideoRef, onCode?: (text: string) => void) {
  const isReading = onCode !== undefined;
  const report = useEffectEvent((text: string) => onCode?.(text));
  useEffect(() => {
    if (!isReading) return;
    let timer: ReturnType<typeof setInterval>;
    let isOver = false;
    void keepTrying(() => import('jsqr')).then(({ default: jsQR }) => {
      if (isOver) return;
      const canvas = document.createElement('canvas');
      timer = setInterval(() => {
        const picture = drawFrame(videoRef.current, canvas, READ_WIDTH);
        const { width, height } = canvas;
        const code = picture && jsQR(picture.getImageData(0, 0, width, height).data, width, height);
        if (code?.data) report(code.data);
      }, PAUSE_BETWEEN_READS_MS);
    });
    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, [isReading, videoRef]);
}

async function takePhoto(video: HTMLVideoElement | null) {
  const canvas = document.createElement('canvas');
  if (!drawFrame(video, canvas)) return undefined;
  const photo = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.9));
  return photo ? toPhotoAddress(photo) : undefined;
}

/** Nothing before the camera's first picture. */
function drawFrame(video: HTMLVideoElement | null, canvas: HTMLCanvasElement, maxWidth = Infinity) {
  if (!video?.videoWidth) return undefined;
  const scale = Math.min(1, maxWidth / video.videoWidth);
  canvas.width = Math.round(video.videoWidth * scale);
  canvas.height = Math.round(video.videoHeight * scale);
  const context = canvas.getContext('2d', { willReadFrequently: true });
  context?.drawImage(video, 0, 0, canvas.width, canvas.height);
  return context ?? undefined;
}
