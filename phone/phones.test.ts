import { describe, expect, test } from 'vitest';
import { openApp } from './openApp';

type StartedPhone = Awaited<ReturnType<typeof openApp>>['phone'];

const STOP_ON_MAP = {
  type: 'Feature',
  geometry: { type: 'Point', coordinates: [6.21967, 62.40271] },
  properties: {},
};

const SCOOTER_CODE = { type: 'qr', data: 'https://kystspark.example/ORV:Vehicle:68101' };
/** The app can't show it. */
const MOPED = { id: '1', formFactor: 'MOPED', operator: { id: 'kystspark', name: 'Kystspark' } };

const ONE_DAY_MS = 86_400_000;

async function logIn({ press, write }: StartedPhone, phoneNumber: string) {
  await press('profileTab');
  await press('loginButton');
  await press('chooseLoginPhoneButton');
  await write('loginPhoneInput', phoneNumber);
  await press('sendCodeButton');
  await write('loginConfirmCodeInput', '123456');
  await press('submitButton');
}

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

    await logIn(phone, '90000001');
    await press('profileTab');
    await press('logoutButton');
    await answer('Logg ut');
    await see('Favorittavganger');
    await press('profileTab');
    await see('loginButton');
  });

  test('a traveller who listens buys a ticket with Vipps, and shows it for inspection', async () => {
    const { phone, letItBe } = await openApp(platform, { isScreenReaderOn: true });
    const { press, see, visitPage, calls } = phone;
    const findBrightness = () =>
      calls.findLast(({ method }) => /\.(set|restore)\w*BrightnessAsync$/.test(method));
    await letItBe('Monday 08:00');
    await press('ticketsTab');
    await press(/^Enkeltbillett/);
    await press('goToPaymentButton');
    await press('choosePaymentMethodButton');
    await press(/^Betal med Vipps/);
    await press('Bekreft valg');
    await press(/^Betal med Vipps/);
    const page = await visitPage();
    page.answer(await (await fetch(page.url, { method: 'POST', body: 'CAPTURE' })).text());

    await press(/^Vis detaljer/);
    await see(/^QR-kode/);
    await expect.poll(findBrightness).toEqual({ method: 'ExpoBrightness.setBrightnessAsync', args: [1] });
    await press('Lukk');
    await see(/^Vis detaljer/);
    await expect
      .poll(findBrightness)
      .toEqual(
        platform === 'ios'
          ? { method: 'ExpoBrightness.setBrightnessAsync', args: [0.5] }
          : { method: 'ExpoBrightness.restoreSystemBrightnessAsync', args: [] },
      );
  });

  test('a traveller whose phone finds no position rents a scooter by its code, and ends the trip once the camera starts', async () => {
    const { phone, letItBe, look } = await openApp(platform, { position: null });
    const { press, see, answer, fabric } = phone;
    await letItBe('Monday 08:00');
    await logIn(phone, '90000004');
    await press('mapTab');
    await press('Skann');
    fabric.emit(await see(/ExpoCamera/), 'topBarcodeScanned', SCOOTER_CODE);
    await press('Fullfør steg');
    await press('shmoTermsButton');
    await press('startTripButton');
    await press('endTripButton');
    phone.isCameraBroken = true;
    await answer('Avslutt turen');
    await see('choosePhotoButton');
    phone.isCameraBroken = false;
    await press('choosePhotoButton');
    await press('Ta nytt bilde');
    // On Android the choice leads out of the app, which tries the camera again when it is back.
    if (platform === 'ios') await press(/Prøv på nytt$/);
    await press('captureButton');
    await press('confirmPhotoButton');
    await see('Tur avsluttet');
    expect(await look('scooter-rides')).toMatchObject([{ state: 'FINISHED' }]);
  });

  test('a traveller shares the position anew, refuses the camera twice, allows it in the settings, and scans a wrong code', async () => {
    const { phone, letItBe, change } = await openApp(platform, {
      permissions: { location: platform === 'ios' ? 'undetermined' : 'lapsed' },
      refusals: ['camera'],
    });
    const { press, see, answer, dismiss, visitPage, fabric, permissions } = phone;
    await letItBe('Monday 08:00');
    await press('mapTab');
    await press('Min posisjon');
    await expect.poll(() => permissions.location).toBe('granted');
    await press('Skann');
    await see('Gi tilgang til kamera');
    await see('codeInput');
    await press('Lukk');
    await press('Skann');
    if (platform === 'android') await answer('Godta');
    await press('Gå til Innstilinger');
    const settings = await visitPage();
    permissions.camera = 'granted';
    settings.close();
    await change('faults', [{ path: '/operator-api/mobility/v1/asset/qr', status: 200, body: MOPED }]);
    fabric.emit(await see(/ExpoCamera/), 'topBarcodeScanned', SCOOTER_CODE);
    await dismiss('OK');

    const { clock } = phone;
    phone.clock = () => clock() - ONE_DAY_MS;
    await press('Skann');
    await press('Lukk');
    await see('Skann');
    expect(phone.calls.filter(({ method }) => /\.request(Camera)?Permission/.test(method))).toHaveLength(2);
  });

  test('a phone that ends the app during a payment leads back to the ticket', async () => {
    const { phone, letItBe, patch, look, openAgain } = await openApp(platform);
    const { press, visitPage } = phone;
    await letItBe('Monday 08:00');
    await logIn(phone, '90000003');
    await press('ticketsTab');
    await press(/^Enkeltbillett/);
    await press('Lukk');
    await press('goToPaymentButton');
    await press('choosePaymentMethodButton');
    await press(/^Betal med Vipps/);
    await press('Bekreft valg');
    await press(/^Betal med Vipps/);
    const page = await visitPage();
    const link = await (await fetch(page.url, { method: 'POST', body: 'CAPTURE' })).text();
    await patch('remote-config', { enable_posthog: true });
    const { see } = await openAgain(link);
    await see(/^Vis detaljer/);

    // Product analytics count the start, and don't learn the link.
    const findStarts = async () =>
      (await look('events')).filter(({ event }: { event: string }) => event === 'Application Opened');
    await expect.poll(findStarts).toHaveLength(1);
    expect(JSON.stringify(await look('events'))).not.toContain(link);
  });

  test('on a stalled line the app opens at once, and shows the code of a ticket', async () => {
    const ticket = { phoneNumber: '+4790000003', kind: 'period', endsInMinutes: 14 * 24 * 60 };
    const { phone, letItBe, change, openAgain } = await openApp(platform, { setUp: [['tickets', ticket]] });
    const showCode = async ({ press, see }: StartedPhone) => {
      // The tab opens with the tickets only when they have come.
      await see('fareContract0');
      await press('ticketsTab');
      await press(/^Vis detaljer/);
      await see(/^QR-kode/);
    };
    await logIn(phone, '90000003');
    await showCode(phone);

    // An app that waits for anybody's answer reports a slow start. The login is over by now.
    await change('faults', [{ path: '/', status: 'none' }]);
    await letItBe('Monday 08:00');
    await showCode(await openAgain());
  });

  test('a traveller learns that Firebase has sent no second code, and logs in with the third', async () => {
    const { phone, change } = await openApp(platform, {
      setUp: [['remote-config', { enable_backend_sms_auth: false }]],
    });
    const { press, write, see } = phone;
    await press('profileTab');
    await press('loginButton');
    await press('chooseLoginPhoneButton');
    await write('loginPhoneInput', '90000001');
    await press('sendCodeButton');
    await see('loginConfirmCodeInput');
    await change('faults', [{ path: '/identitytoolkit.googleapis.com', status: 400, body: {} }]);
    await press('resendCodeButton');
    await see('Er du sikker på at telefonnummeret er korrekt?');

    await change('faults', []);
    phone.readsMessages = platform === 'android';
    await press('resendCodeButton');
    if (platform === 'ios') {
      await write('loginConfirmCodeInput', '123456');
      await press('submitButton');
    }
    await press('profileTab');
    await see('logoutButton');
  });

  test('a traveller can tell their phones apart', async () => {
    const { phone, look } = await openApp(platform);
    await logIn(phone, '90000003');
    const findNames = async () => (await look('travel-tokens')).map(({ name }: { name: string }) => name);
    await expect.poll(findNames).toContain(platform === 'ios' ? 'iPhone 16' : 'Livs Pixel');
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
