import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { mobileTokenClient } from '@/domain/mobile-token/mobileTokenClient';
import type { MobileTokenStatus } from '@/domain/mobile-token/types';
import { createTicket } from '@/domain/ticketing/testTicket';
import { type FareContract, FareContractState } from '@/domain/ticketing/types';
import { renderAztec, renderQr } from '@/platform/codes/encoder';
import { getBrightness, restoreBrightness, setBrightness } from '@/platform/screenBrightness';
import { renderScreen } from '@/testing/renderScreen';
import { Surroundings } from '@/testing/Surroundings';
import { Barcode } from './Barcode';
import { StaticCode } from './StaticCode';

vi.mock('@/platform/screenBrightness', () => ({
  getBrightness: vi.fn(async () => 0.4),
  setBrightness: vi.fn(async () => {}),
  restoreBrightness: vi.fn(async () => {}),
}));

beforeEach(() => void vi.clearAllMocks());

const ticket = createTicket();

const getDrawing = (code: HTMLElement) => decodeURIComponent(code.querySelector('img')?.src ?? '');

test.each<[MobileTokenStatus, ((text: string) => string) | undefined]>([
  ['success-and-inspectable', renderAztec],
  ['fallback', renderAztec],
  ['staticQr', renderQr],
  ['success-not-inspectable', undefined],
  ['error', undefined],
  ['loading', undefined],
])("the ticket's own code with the travel token at %s", async (mobileTokenStatus, encode) => {
  renderScreen(<Barcode validityStatus="valid" fc={ticket} />, { travelToken: { mobileTokenStatus } });
  await waitFor(() => expect(setBrightness).toHaveBeenCalled());
  if (encode)
    expect(getDrawing(await screen.findByTestId('staticBarcode'))).toContain(encode(ticket.qrCode!));
  else expect(screen.queryByTestId('staticBarcode')).toBeNull();
});

test.each([
  ['mobileTokenBarcode', 'the signed token', async () => 'the signed token'],
  ['staticBarcode', ticket.qrCode!, () => Promise.reject(new Error('Not signed'))],
])('no code but the right one is drawn while the token is signed: %s', async (testID, text, answer) => {
  let goOn = () => {};
  const waiting = new Promise<void>((resolve) => (goOn = resolve));
  vi.spyOn(mobileTokenClient, 'encode').mockImplementationOnce(() => waiting.then(answer));
  const nativeToken = { tokenId: '1', validityStart: 0, validityEnd: 1, isAttested: false };
  renderScreen(<Barcode validityStatus="valid" fc={ticket} />, { travelToken: { nativeToken } });
  await waitFor(() => expect(mobileTokenClient.encode).toHaveBeenCalledOnce());
  expect(screen.queryByTestId('staticBarcode')).toBeNull();
  goOn();
  expect(getDrawing(await screen.findByTestId(testID))).toContain(renderAztec(text));
});

test('the screen is bright as long as the code is in front, and then as it was', async () => {
  const { unmount } = renderScreen(<Barcode validityStatus="valid" fc={ticket} />);
  await waitFor(() => expect(setBrightness).toHaveBeenCalledWith(1));
  unmount();
  await waitFor(() => expect(restoreBrightness).toHaveBeenCalledWith(0.4));
});

test('a code that is gone before the level is known leaves the screen alone', async () => {
  let tellLevel = (_level: number) => {};
  vi.mocked(getBrightness).mockReturnValueOnce(new Promise((resolve) => (tellLevel = resolve)));
  const { unmount } = renderScreen(<Barcode validityStatus="valid" fc={ticket} />);
  await waitFor(() => expect(getBrightness).toHaveBeenCalled());
  unmount();
  tellLevel(0.4);
  // The next code waits for its turn.
  renderScreen(<Barcode validityStatus="valid" fc={ticket} />);
  await waitFor(() => expect(setBrightness).toHaveBeenCalledOnce());
  expect(restoreBrightness).not.toHaveBeenCalled();
});

test('where the ticket has no code either, words stand in its place', async () => {
  const travelToken = { mobileTokenStatus: 'fallback' as const, retry: vi.fn() };
  renderScreen(<Barcode validityStatus="valid" fc={createTicket({ qrCode: undefined })} />, { travelToken });
  fireEvent.click(await screen.findByRole('button', { name: /Får ikke generert QR-kode/ }));
  expect(travelToken.retry).toHaveBeenCalledOnce();
});

test.each([
  ['is refunded', [{ ...ticket, state: FareContractState.Refunded }]],
  ['is taken off the account', []],
])('the enlarged code goes away when the ticket %s', async (_, laterTickets) => {
  const draw = (fareContracts: FareContract[]) => (
    <Surroundings fareContracts={fareContracts}>
      <StaticCode kind="qr" fc={ticket} />
    </Surroundings>
  );
  const { rerender } = render(draw([ticket]));
  fireEvent.click(await screen.findByTestId('staticBarcode'));
  await screen.findByTestId('staticBigBarcode');
  rerender(draw(laterTickets));
  await waitFor(() => expect(screen.queryByTestId('staticBigBarcode')).toBeNull());
});
