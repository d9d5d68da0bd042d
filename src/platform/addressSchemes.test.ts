import { expect, test } from 'vitest';
import { isAppAddress, isExternalAddress, isPublishedAddress } from './addressSchemes';

test.each([
  // address, a link of anybody's, a link that the operator publishes, payment or another app
  ['https://orv.example/avvik?a=1', true, true, true],
  ['HTTP://orv.example', true, true, true],
  ['tel:+4712345678', true, true, true],
  ['mailto:post@orv.example', true, true, true],
  ['sms:2097', true, true, true],
  ['orv://profile', false, true, false],
  ['vipps://pay', false, false, true],
  ['javascript:alert(1)', false, false, false],
  [' javascript:alert(1)', false, false, false],
  ['java\nscript:alert(1)', false, false, false],
  ['data:text/html,x', false, false, false],
  ['blob:https://orv.example/1', false, false, false],
  ['file:///etc/passwd', false, false, false],
  ['intent://x#Intent;end', false, false, false],
  ['orv.example/avvik', false, false, false],
  ['', false, false, false],
])('%j', (address, isExternal, isPublished, isForApps) => {
  expect([isExternalAddress(address), isPublishedAddress(address), isAppAddress(address)]).toEqual([
    isExternal,
    isPublished,
    isForApps,
  ]);
});
