/*
 * Lays a few typed fields over the initial state in each row and checks which recipient or error
 * code checkNewRecipient gives back.
 */
import { expect, test } from 'vitest';
import { checkNewRecipient, initialRecipientSelection } from './recipientSelection';

/**
 * Stored in E.164 form, so the typed '900 00 002' matches only after the prefix 47 is put in front
 * and the spaces are gone.
 */
const saved = [{ accountId: 'ola', name: 'Ola', phoneNumber: '+4790000002' }];
const toSave = { settingPhone: true, settingName: true, phone: '900 00 004' };

// The rows with 'x' stand on both sides of the name limit: 31 characters fail, 30 pass.
test.each([
  [{}, 'no_recipient_selected'],
  [{ settingPhone: true }, 'invalid_phone'],
  [{ settingPhone: true, phone: '123' }, 'invalid_phone'],
  [{ settingPhone: true, phone: '900 00 002' }, 'phone_already_exists'],
  [{ settingPhone: true, phone: '900 00 004', name: 'Ola' }, { phoneNumber: '+4790000004' }],
  [toSave, 'missing_recipient_name'],
  [{ ...toSave, name: 'Ola' }, 'name_already_exists'],
  [{ ...toSave, name: 'x'.repeat(31) }, 'too_long_recipient_name'],
  [
    { ...toSave, name: 'x'.repeat(30) },
    { phoneNumber: '+4790000004', name: 'x'.repeat(30) },
  ],
])('%o', (typed, expected) => {
  expect(checkNewRecipient({ ...initialRecipientSelection, ...typed }, saved)).toEqual(expected);
});
