/*
 * Drives the profile settings screens through the rendered page and checks the outcome in pressed
 * buttons, stored preferences, requests and reported errors. Each test calls `open`, which seeds
 * localStorage, renders the screen inside the language providers and waits until the preferences
 * context holds the seeded values. A probe rendered beside the screen exposes that context as
 * text. Storage and mocks are shared between tests, so they are reset before each one.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { AxiosError, type AxiosResponse } from 'axios';
import type { ComponentType } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { UserProfile } from '@/core/configuration/types';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import type { UserPreferences } from '@/core/preferences/UserPreferences';
import type { RemoteConfig } from '@/core/remote-config/remoteConfig';
import { AppLanguageContextProvider } from '@/core/translations/AppLanguageContext';
import { LocaleContextProvider } from '@/core/translations/LocaleContext';
import { KettleSDKExtension } from '@/platform/beacons';
import { errorReporter } from '@/platform/errorReporter';
import { setAnalyticsProperties } from '@/platform/screenAnalytics';
import { operator, renderRoutes } from '@/testing/renderRoutes';
import { Profile_DefaultUserProfileScreen } from './Profile_DefaultUserProfileScreen';
import { Profile_EnrollmentScreen } from './Profile_EnrollmentScreen';
import { Profile_LanguageScreen } from './Profile_LanguageScreen';
import { Profile_PrivacyScreen } from './Profile_PrivacyScreen';

// Vitest hoists this above the imports, so the screens get the mocked module too and
// `setAnalyticsProperties` records its calls.
vi.mock('@/platform/screenAnalytics');

const PREFERENCES_KEY = '@ORV_user_preferences';

// The calls recorded by earlier tests have to be forgotten, since some tests count calls exactly.
beforeEach(() => {
  vi.restoreAllMocks();
  vi.clearAllMocks();
  localStorage.clear();
  // Must follow `restoreAllMocks`, which would undo the spy. With a British phone, the headings
  // are in English until a test changes the language.
  vi.spyOn(navigator, 'languages', 'get').mockReturnValue(['en-GB']);
});

/**
 * One string serves as id, type and visible name, so the button texts that `getChosen` returns can
 * be compared directly with type strings. The cast is needed because just the listed fields are
 * filled in.
 */
const createUserProfile = (userTypeString: string, isHidden = false) =>
  ({
    id: userTypeString,
    userTypeString,
    name: { lang: 'eng', value: userTypeString },
    hideFromDefaultTravellerSelection: isHidden,
  }) as UserProfile;

interface Settings {
  preferences?: UserPreferences;
  remoteConfig?: Partial<RemoteConfig>;
  userProfiles?: UserProfile[];
}

/**
 * Resolves once the seeded preferences have reached the context, so a test can act straight away.
 */
async function open(
  SettingsScreen: ComponentType,
  { preferences = {}, remoteConfig, userProfiles = [] }: Settings = {},
) {
  // Written before rendering, so that the providers find it when they start. `JSON.stringify`
  // drops undefined values: `{ defaultUserTypeString: undefined }` is stored as `{}`.
  localStorage.setItem(PREFERENCES_KEY, JSON.stringify(preferences));
  const Screen = () => (
    <LocaleContextProvider>
      <AppLanguageContextProvider>
        <SettingsScreen />
        <HeldPreferences />
      </AppLanguageContextProvider>
    </LocaleContextProvider>
  );
  await renderRoutes({ Screen }, [{ name: 'Screen' }], {
    remoteConfig,
    configuration: { userProfiles },
  });
  // The context adds `colorScheme: 'light'` to what is stored. `toEqual` ignores undefined keys,
  // so a preference seeded as undefined matches one that is absent.
  await waitFor(() =>
    expect(JSON.parse(screen.getByRole('status').textContent)).toEqual({
      colorScheme: 'light',
      ...preferences,
    }),
  );
}

/**
 * An `output` element has the implicit role `status`, which is how `open` finds it.
 */
const HeldPreferences = () => <output>{JSON.stringify(usePreferencesContext().preferences)}</output>;
/**
 * Reads storage and not the context, so it shows what was persisted, without the added colour
 * scheme.
 */
const getStoredPreferences = () => JSON.parse(localStorage.getItem(PREFERENCES_KEY) ?? '');
/**
 * Texts of the buttons marked as pressed, in page order; an empty array if there are none.
 */
const getChosen = () =>
  screen.queryAllByRole('button', { pressed: true }).map(({ textContent }) => textContent);

test('whoever leaves the language of the phone lands on Bokmål, and can choose another', async () => {
  await open(Profile_LanguageScreen);
  screen.getByRole('heading', { name: 'Language' });
  // While the language of the phone is followed, the list of languages isn't shown.
  expect(screen.queryByText('English')).toBeNull();

  fireEvent.click(await screen.findByTestId('toggleLanguage'));
  await screen.findByRole('heading', { name: 'Språk' });
  expect(getChosen()).toEqual(['Norsk - bokmål']);
  // Leaving the phone's language stores a concrete choice at once: `nb`, although the phone is set
  // to English.
  expect(getStoredPreferences()).toEqual({ useSystemLanguage: false, language: 'nb' });

  fireEvent.click(screen.getByText('English'));
  await screen.findByRole('heading', { name: 'Language' });
});

test('Nynorsk stays chosen while it is not on offer', async () => {
  const preferences: UserPreferences = { useSystemLanguage: false, language: 'nn' };
  await open(Profile_LanguageScreen, { preferences, remoteConfig: { enable_nynorsk: false } });
  screen.getByText('Norsk - bokmål');
  expect(screen.queryByText('Norsk - nynorsk')).toBeNull();
  // The stored `nn` has no button to mark, and Bokmål isn't marked in its place. Opening the
  // screen must leave the stored choice as it was.
  expect(getChosen()).toEqual([]);
  expect(getStoredPreferences()).toEqual(preferences);
});

const adult = createUserProfile('ADULT');
const child = createUserProfile('CHILD');
// An unknown stored type such as `GONE` falls back like a missing one. In the last row the hidden
// profile comes first and nothing is marked, so the fallback doesn't skip ahead to the visible
// `ADULT`.
test.each([
  { userProfiles: [adult, child], stored: undefined, chosen: ['ADULT'] },
  { userProfiles: [adult, child], stored: 'CHILD', chosen: ['CHILD'] },
  { userProfiles: [adult, child], stored: 'GONE', chosen: ['ADULT'] },
  { userProfiles: [createUserProfile('MILITARY', true), adult], stored: undefined, chosen: [] },
])('with $stored stored, the default traveller is $chosen', async ({ userProfiles, stored, chosen }) => {
  await open(Profile_DefaultUserProfileScreen, {
    userProfiles,
    preferences: { defaultUserTypeString: stored },
  });
  expect(getChosen()).toEqual(chosen);
  fireEvent.click(screen.getByText('ADULT'));
  await waitFor(() => expect(getChosen()).toEqual(['ADULT']));
});

test('an invitation code that is refused can be tried again, and one that is valid lets in', async () => {
  const refusal = { status: 422 } as AxiosResponse;
  // Requests arrive as one string of method and path. Those that don't concern enrollment stay
  // pending for good, so they can neither fail nor change the screen during the test.
  operator.mockImplementation(async (request) => {
    if (!request.startsWith('post /bff/v1/enrollment/group')) return new Promise(() => {});
    if (request.endsWith('?inviteKey=fjord')) return { status: 'ok', groups: ['testers'] };
    // The fifth argument is the response, which gives the error its status 422.
    throw new AxiosError('No', undefined, undefined, null, refusal);
  });
  vi.spyOn(console, 'warn').mockReturnValue();
  await open(Profile_EnrollmentScreen);
  const send = (code: string) => {
    fireEvent.change(screen.getByRole('textbox'), { target: { value: code } });
    fireEvent.click(screen.getByRole('button', { name: 'Send code' }));
  };
  // The leading space and the ampersand show that the code is sent untrimmed and encoded: ` a&b`
  // becomes `%20a%26b`.
  send(' a&b');
  await screen.findByText(/invalid invitation code/);
  expect(operator).toHaveBeenCalledWith('post /bff/v1/enrollment/group?inviteKey=%20a%26b', undefined);

  // Works only if the text box and the button are still there after the refusal.
  send('fjord');
  await screen.findByText(/You were enrolled/);
  // Each group becomes a property with the string `'true'`. The refused attempt must not have set
  // any, hence exactly once.
  expect(setAnalyticsProperties).toHaveBeenCalledExactlyOnceWith({ testers: 'true' });
  expect(screen.queryByRole('textbox')).toBeNull();
});

test('without the collection of travel habits there is little to decide', async () => {
  await open(Profile_PrivacyScreen);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  expect(screen.queryByRole('switch')).toBeNull();
  expect(screen.queryByTestId('deleteCollectedDataButton')).toBeNull();
});

test('whoever agrees to be followed, but lets the phone see nothing, is told', async () => {
  await open(Profile_PrivacyScreen, { remoteConfig: { enable_beacons: true } });
  // Agreeing turns the switch on, but without permission from the phone a message appears;
  // switching off again removes it.
  fireEvent.click(await screen.findByRole('switch'));
  await screen.findByText('Permission required');
  fireEvent.click(screen.getByRole('switch'));
  await waitFor(() => expect(screen.queryByText('Permission required')).toBeNull());
});

test('collected data that could not be deleted can be deleted again', async () => {
  // Makes the deletion fail, so that the error reporter is notified on each attempt.
  vi.spyOn(KettleSDKExtension, 'initializeKettleSDK').mockRejectedValue(new Error('No library'));
  await open(Profile_PrivacyScreen, { remoteConfig: { enable_beacons: true } });
  for (const attempt of [1, 2]) {
    const button = screen.getByTestId('deleteCollectedDataButton');
    // A click on a disabled button does nothing, so the second round has to wait until the first
    // has let go of it.
    await waitFor(() => expect(button).toHaveProperty('disabled', false));
    fireEvent.click(button);
    // The deletion starts from the confirming button in the dialog, not from the first click.
    fireEvent.click(document.querySelector('dialog .destructive')!);
    // The count runs across both rounds: 1 after the first, 2 after the second.
    await waitFor(() => expect(errorReporter.notify).toHaveBeenCalledTimes(attempt));
  }
});
