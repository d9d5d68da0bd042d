/*
 * Checks the token box, the count of switches in the profile and the screen where another token is
 * chosen. The box and the profile are rendered alone with a made-up token state, while the
 * selection screen is opened on top of an empty Profile route, so that its closing can be seen.
 * Requests end in the mock operator, whose calls show what would have been sent. The texts looked
 * for are the English ones.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { MobileTokenStatus, RemoteToken } from '@/domain/mobile-token/types';
import { getOpenRoutes, operator, renderRoutes } from '@/testing/renderRoutes';
import { renderScreen } from '@/testing/renderScreen';
import { Profile_TravelTokenScreen } from './Profile_TravelTokenScreen';
import { Root_SelectTravelTokenScreen } from './Root_SelectTravelTokenScreen';
import { getFirstOfNextMonth } from './TokenToggleInfo';
import { TravelTokenBox } from './TravelTokenBox';

/**
 * The id doubles as the name unless changes overrides it, so a token can be found on the screen by
 * its id.
 */
const createToken = (id: string, changes?: Partial<RemoteToken>): RemoteToken => ({
  id,
  name: id,
  type: 'mobile',
  isThisDevice: false,
  isInspectable: false,
  ...changes,
});

const card = createToken('card', { type: 'travel-card', travelCardId: '1234567890' });
const tablet = createToken('Tablet');
/**
 * The empty first argument leaves the name empty, while the id is set apart. This phone therefore
 * appears as "Unnamed device".
 */
const phone = createToken('', { id: 'phone', isThisDevice: true });
/**
 * Returns a copy, so the shared tokens above stay not inspectable for the other tests.
 */
const inUse = (token: RemoteToken) => ({ ...token, isInspectable: true });

/**
 * The two ways the box is set up: the first keeps quiet as long as this phone can be inspected,
 * the second speaks up in that case too.
 */
const boxes = {
  tickets: <TravelTokenBox showIfThisDevice={false} alwaysShowErrors={false} />,
  profile: <TravelTokenBox showIfThisDevice alwaysShowErrors />,
};

// An empty text stands for a box that shows nothing. The same state can differ by place: with
// 'fallback' and no tokens, the tickets show nothing while the profile warns.
test.each<[keyof typeof boxes, MobileTokenStatus, string, RemoteToken[]]>([
  ['tickets', 'success-and-inspectable', '', [inUse(phone)]],
  ['tickets', 'fallback', '', []],
  ['tickets', 'staticQr', '', []],
  ['tickets', 'error', 'Unable to retrieve information', []],
  ['tickets', 'success-not-inspectable', 'from another device', [phone, inUse(tablet)]],
  ['tickets', 'success-not-inspectable', 'from Zolcard', [phone, inUse(card)]],
  ['tickets', 'success-not-inspectable', 'Please select where', [phone, card]],
  ['profile', 'success-and-inspectable', 'from this device', [inUse(phone)]],
  ['profile', 'success-and-inspectable', 'Unable to retrieve information', []],
  ['profile', 'fallback', 'Unable to retrieve information', []],
  ['profile', 'staticQr', 'Unnamed device', [inUse(phone)]],
])('the box in the %s says with %s: "%s"', (place, mobileTokenStatus, text, tokens) => {
  renderScreen(boxes[place], { language: 'en', travelToken: { mobileTokenStatus, tokens } });
  // The pattern matches any element whose text has at least one character, so this proves that no
  // text was drawn at all.
  if (text) screen.getByText(text, { exact: false });
  else expect(screen.queryByText(/./)).toBe(null);
});

// With a limit of 4, the cases leave 3, 1 and -2 switches. The last one makes sure that a negative
// remainder reads as none.
test.each([
  { toggledCount: 1, text: 'You have 3 switches left.' },
  { toggledCount: 3, text: 'You have 1 switch left.' },
  { toggledCount: 6, text: 'You have no switches left.' },
])('after $toggledCount of 4 switches the profile says: $text', async ({ toggledCount, text }) => {
  const getTokenToggleDetails = vi.fn(async () => ({ toggleMaxLimit: 4, toggledCount }));
  renderScreen(<Profile_TravelTokenScreen />, { language: 'en', travelToken: { getTokenToggleDetails } });
  await screen.findByText(text, { exact: false });
  fireEvent.click(screen.getByText('How many times can I switch?'));
  screen.getByText('You can switch up to 4 times a month', { exact: false });
});

// Months count from 0 in Date, so 0 is January and 11 is December. From 31 January, merely adding
// a month would overflow into March; from December, the year has to change as well.
test.each([
  { now: new Date(2026, 0, 31, 23, 59), first: '2026-02-01' },
  { now: new Date(2026, 11, 1, 0, 1), first: '2027-01-01' },
])('new switches come on $first', ({ now, first }) => {
  expect(getFirstOfNextMonth(now)).toContain(first);
});

/**
 * Opens the selection screen with a limit of 4 and returns once the count is there.
 */
async function openChoice(toggledCount: number, tokens: RemoteToken[]) {
  const getTokenToggleDetails = vi.fn(async () => ({ toggleMaxLimit: 4, toggledCount }));
  await renderRoutes(
    { Profile: () => null, Root_SelectTravelTokenScreen },
    [{ name: 'Profile' }, { name: 'Root_SelectTravelTokenScreen' }],
    { language: 'en', travelToken: { tokens, getTokenToggleDetails } },
  );
  // The English notices for many, one and no switches all contain "left", so this waits for the
  // loaded details whatever toggledCount is.
  await screen.findByText('left', { exact: false });
  // A function, because the pressed button changes during a test. getByRole also fails unless
  // exactly one button is pressed.
  const getChosen = () => screen.getByRole('button', { pressed: true }).textContent;
  const save = screen.getByTestId('confirmSelectionButton');
  return { getChosen, save };
}

test('a refused switch can be tried again, and the screen closes once it is done', async () => {
  const { save, getChosen } = await openChoice(0, [inUse(card), tablet, phone]);
  fireEvent.click(screen.getByTestId('selectMobile'));
  // Turning from the card to phones picks the first phone in the list, not this very one.
  expect(getChosen()).toBe('Tablet');
  fireEvent.click(screen.getByText('Unnamed device (this device)'));
  // The phone that was chosen stays so.
  fireEvent.click(screen.getByTestId('selectMobile'));
  expect(getChosen()).toBe('Unnamed device (this device)');

  // Applies to the next call of operator only, so the second attempt can succeed.
  operator.mockRejectedValueOnce(new Error('Refused'));
  fireEvent.click(save);
  await screen.findByText('Something went wrong');
  operator.mockResolvedValueOnce({ tokens: [] });
  const saveAgain = screen.getByTestId('confirmSelectionButton');
  // A double press on a busy phone: the spinner is not there yet.
  fireEvent.click(saveAgain);
  fireEvent.click(saveAgain);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Profile']));
  const toggle = ['post /tokens/v4/toggle', { tokenId: 'phone', bypassRestrictions: false }];
  // Two equal calls are expected: the refused one and one from the second attempt. A third would
  // mean that the double press was sent twice.
  expect(operator.mock.calls.filter(([request]) => request === toggle[0])).toEqual([toggle, toggle]);
});

// In each case the phone is in use, so picking the card is a real change. A used-up limit, 4 of 4,
// and a missing card each block it on their own.
test.each([
  { case: 'no switches left', toggledCount: 4, tokens: [inUse(phone), card], isDisabled: true },
  { case: 'no travel card', toggledCount: 0, tokens: [inUse(phone)], isDisabled: true },
  { case: 'a travel card', toggledCount: 0, tokens: [inUse(phone), card], isDisabled: false },
])(
  'the card can be confirmed unless there is a reason: $case',
  async ({ toggledCount, tokens, isDisabled }) => {
    const { save } = await openChoice(toggledCount, tokens);
    fireEvent.click(screen.getByTestId('selectTravelcard'));
    // Comparing with 'true' lets a button without the attribute count as enabled.
    expect(save.getAttribute('aria-disabled') === 'true').toBe(isDisabled);
  },
);
