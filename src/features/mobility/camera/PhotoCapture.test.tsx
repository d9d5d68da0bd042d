import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { choosePhoto } from '@/platform/camera/choosePhoto';
import { renderRoutes } from '@/testing/renderRoutes';
import { PhotoCapture } from './PhotoCapture';

vi.mock('@/platform/camera/choosePhoto');
vi.mock('@/platform/locationPermission', () => ({ readLocationPermission: async () => 'granted' }));
vi.mock('@/platform/position', () => ({
  isLocationServiceOn: async () => true,
  getPosition: () => new Promise(() => {}),
  watchPosition: () => () => undefined,
}));

test('a photo is shown and handed over, though nobody knows where it was taken', async () => {
  vi.mocked(choosePhoto).mockResolvedValue('blob:1#photo.jpg');
  const onConfirmImage = vi.fn();
  await renderRoutes({ Photo: () => <PhotoCapture title="Photo" onConfirmImage={onConfirmImage} /> }, [
    { name: 'Photo' },
  ]);
  const press = async (text: string) => fireEvent.click(await screen.findByText(text));
  await press('Velg et bilde');
  await press('Ta nytt bilde');
  expect(onConfirmImage).not.toHaveBeenCalled();
  await press('Velg et bilde');
  await press('Ja');
  expect(onConfirmImage).toHaveBeenCalledExactlyOnceWith({ path: 'blob:1#photo.jpg' });
});
