import { act, cleanup, render } from '@testing-library/react';
import { type Ref, createRef, useImperativeHandle } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CameraPreview as BrowserPreview, type CameraPreviewRef } from './CameraPreview';

const camera = vi.hoisted(() => ({ tellReady: () => {}, takePictureAsync: vi.fn() }));

vi.mock('expo-camera', () => ({
  CameraView({ ref, onCameraReady }: { ref: Ref<unknown>; onCameraReady: () => void }) {
    camera.tellReady = onCameraReady;
    useImperativeHandle(ref, () => camera);
    return null;
  },
}));
vi.mock('../deviceInfo', () => ({ isEmulator: false }));

const { CameraPreview: PhonePreview } =
  await vi.importActual<typeof import('./CameraPreview')>('./CameraPreview.tsx');

// The browser is given a camera that never shows a picture.
let track: EventTarget;
const openDarkCamera = async () => {
  track = Object.assign(new EventTarget(), { stop: () => {} });
  return Object.assign(new MediaStream(), { getTracks: () => [track] });
};
Object.assign(navigator, { mediaDevices: { getUserMedia: openDarkCamera } });

const onMissing = vi.fn();
const previewRef = createRef<CameraPreviewRef>();
const open = (Preview: typeof PhonePreview) => render(<Preview ref={previewRef} onMissing={onMissing} />);
const pass = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetAllMocks();
});
afterEach(() => void vi.useRealTimers());

test.each([
  ['phone', PhonePreview],
  ['browser', BrowserPreview],
])(
  'a camera that another app holds is reported by a %s, and a press ends when the preview goes',
  async (_, Preview) => {
    open(Preview);
    const photo = previewRef.current!.takePhoto();
    await pass(9);
    expect(onMissing).not.toHaveBeenCalled();
    await pass(1);
    expect(onMissing).toHaveBeenCalledOnce();
    cleanup();
    expect(await photo).toBeUndefined();
  },
);

test('a browser tells when its camera is taken away, as its last picture stays', async () => {
  open(BrowserPreview);
  await pass(0);
  track.dispatchEvent(new Event('ended'));
  expect(onMissing).toHaveBeenCalledOnce();
});

test('a press waits for the camera, and fails when another app takes it away', async () => {
  open(PhonePreview);
  camera.takePictureAsync.mockReturnValue(new Promise(() => {}));
  const photo = previewRef.current!.takePhoto();
  const failure = expect(photo).rejects.toThrow();
  await pass(5);
  expect(camera.takePictureAsync).not.toHaveBeenCalled();
  camera.tellReady();
  await pass(20);
  await failure;
  expect(onMissing).not.toHaveBeenCalled();
});
