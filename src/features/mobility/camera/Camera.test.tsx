import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useImperativeHandle } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { CameraPreviewProps } from '@/platform/camera/CameraPreview';
import { renderScreen } from '@/testing/renderScreen';
import { Camera } from './Camera';

const takePhoto = vi.hoisted(() => vi.fn());

vi.mock('@/platform/camera/CameraPreview', () => ({
  CameraPreview({ ref }: CameraPreviewProps) {
    useImperativeHandle(ref, () => ({ takePhoto }));
    return null;
  },
}));

const onCapture = vi.fn(async () => undefined);
const pressShutter = () => fireEvent.click(screen.getByTestId('captureButton'));

beforeEach(() => {
  vi.clearAllMocks();
  renderScreen(
    <Camera mode="photo" permission={{ isAuthorized: true, check: async () => {} }} onCapture={onCapture} />,
  );
});

test('impatient presses take one photo, and a later one another', async () => {
  let finish = (_path: string) => {};
  takePhoto.mockImplementation(() => new Promise((resolve) => (finish = resolve)));
  pressShutter();
  pressShutter();
  await act(async () => finish('1.jpg'));
  expect(takePhoto).toHaveBeenCalledOnce();
  pressShutter();
  await act(async () => finish('2.jpg'));
  expect(onCapture.mock.calls).toEqual([[{ path: '1.jpg' }], [{ path: '2.jpg' }]]);
});

test('a camera that fails leaves the choice between a picture and another try', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  takePhoto.mockRejectedValueOnce(new Error('The memory is full')).mockResolvedValue('1.jpg');
  pressShutter();
  await screen.findByTestId('choosePhotoButton');
  fireEvent.click(screen.getByText('Prøv på nytt'));
  pressShutter();
  await waitFor(() => expect(onCapture).toHaveBeenCalledOnce());
});
