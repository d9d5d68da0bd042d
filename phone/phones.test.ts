import { describe, test } from 'vitest';
import { openApp } from './openApp';

const STOP_ON_MAP = {
  type: 'Feature',
  geometry: { type: 'Point', coordinates: [6.21967, 62.40271] },
  properties: {},
};

describe.each(['android', 'ios'] as const)('on %s', (platform) => {
  test('a new traveller finds a departure, a stop and a journey, and logs in', async () => {
    const { phone, letItBe } = await openApp(platform, { isNew: true });
    const { press, see, write, answer } = phone;
    await letItBe('Monday 08:00');
    await press('useAppAnonymouslyButton');
    await press('acceptLimitationsButton');

    await press('departuresTab');
    await press('Rådhuset');
    await press('estimatedCallItem');
    await see('departureDetailsContentView');

    await press('mapTab');
    phone.fabric.emit(await see('RNMBXMapView'), 'topPress', { payload: JSON.stringify(STOP_ON_MAP) });
    await press('closeButton');

    await press('assistantTab');
    await press('searchToButton');
    await write('locationSearchInput', 'Austmarka');
    await press('Austmarka');
    await press(/^Reiseresultat 1 /);
    await see('tripDetailsContentView');

    await press('profileTab');
    await press('loginButton');
    await press('chooseLoginPhoneButton');
    await write('loginPhoneInput', '90000001');
    await press('sendCodeButton');
    await write('loginConfirmCodeInput', '123456');
    await press('submitButton');
    await press('profileTab');
    await press('logoutButton');
    await answer('Logg ut');
    await see('Favorittavganger');
    await press('profileTab');
    await see('loginButton');
  });

  test('a traveller buys a ticket with Vipps', async () => {
    const { phone, letItBe } = await openApp(platform);
    const { press, see, visitPage } = phone;
    await letItBe('Monday 08:00');
    await press('ticketsTab');
    await press('singleFareProduct');
    await press('goToPaymentButton');
    await press('choosePaymentMethodButton');
    await press('VippsButton');
    await press('confirmButton');
    await press(/^Betal med/);
    const page = await visitPage();
    page.answer(await (await fetch(page.url, { method: 'POST', body: 'CAPTURE' })).text());
    await see(/^Vis detaljer/);
  });

  test('a traveller who listens goes without the buses, and follows a link out of an open sheet', async () => {
    const { phone, letItBe } = await openApp(platform, { isScreenReaderOn: true });
    const { press, see, write } = phone;
    await letItBe('Monday 08:00');
    await press('Velg ankomststed');
    await write('locationSearchInput', 'Austmarka');
    await press('Bussholdeplass, Austmarka, Storhamn');
    await see(/^Reiseresultat .* Bussnummer 2 /);

    await press('Filter');
    await press('Buss');
    await press('Bruk');
    await see('Filter: 5 av 6 transportmidler er valgt');

    await press('Filter');
    await see('Bruk');
    phone.emit('url', { url: 'orv://widget/privacy' });
    await see('Personvern');
    await press('Tilbake');
    await see('Min profil');
  });
});
