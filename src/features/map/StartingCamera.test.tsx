import { act, render } from '@testing-library/react';
import { type Ref, useImperativeHandle } from 'react';
import { expect, test, vi } from 'vitest';
import { StartingCamera } from './StartingCamera';
import { useMapCamera } from './useMapCamera';

/** As on the phone, where each drawing hands out a new reference. */
vi.mock('@/platform/map', () => ({
  Camera: ({ ref }: { ref: Ref<object> }) => {
    // oxlint-disable-next-line react/exhaustive-deps
    useImperativeHandle(ref, () => ({}));
    return null;
  },
}));

const focusPoint = { latitude: 62, longitude: 6 };

test('a map is drawn once more when its camera is there, and not for ever', async () => {
  const draw = vi.fn();
  function Map() {
    const { mapCameraRef, attachCamera } = useMapCamera();
    draw(mapCameraRef.current);
    return <StartingCamera ref={attachCamera} focusPoint={focusPoint} />;
  }
  await act(async () => render(<Map />));
  expect(draw.mock.calls).toEqual([[null], [{}]]);
});
