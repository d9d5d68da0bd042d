import { expect, test } from 'vitest';
import { SendSupportRequestBodySchema } from './supportRequest';

const check = (contactInformationEndUser: object, comment = '') => {
  const { data, error } = SendSupportRequestBodySchema.safeParse({
    supportType: 'REFUND',
    comment,
    contactInformationEndUser,
  });
  return data?.contactInformationEndUser ?? error?.issues.map(({ path }) => path.join('.'));
};
const contact = 'contactInformationEndUser';

test.each([
  [{ phonePrefix: '47', phoneNumber: '90000001' }, { phone: '+4790000001' }],
  [{ phonePrefix: '', phoneNumber: '90000001', email: 'kåre@orv.example' }, { email: 'kåre@orv.example' }],
  [{ phonePrefix: '47', phoneNumber: '', email: '' }, [contact]],
  [{ phonePrefix: '47', phoneNumber: '4' }, [`${contact}.phoneNumber`]],
  [{ email: 'kari' }, [`${contact}.email`]],
])('of %j the operator gets, or the form is told, %j', (form, result) => {
  expect(check(form)).toEqual(result);
});

test('a comment can be 1000 characters long', () => {
  const form = { email: 'kari@orv.example' };
  expect(check(form, 'a'.repeat(1000))).toEqual(form);
  expect(check(form, 'a'.repeat(1001))).toEqual(['comment']);
});
