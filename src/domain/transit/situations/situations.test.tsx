import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Language, translators } from '@/core/translations/commons';
import { openExternalUrl } from '@/platform/openUrl';
import { renderScreen } from '@/testing/renderScreen';
import type { MessageType } from '@/ui/components/messageTypeToIcon';
import type { Situation } from '../callTypes';
import {
  getMsgTypeForMostCriticalSituationOrNotice,
  getSituationOrNoticeA11yLabel,
  toMostCriticalStatus,
} from './messageTypes';
import { SituationMessageBox } from './SituationMessageBox';
import { getUniqueSituations, isSituationValidAtDate } from './situations';

vi.mock('@/platform/openUrl', () => ({ openExternalUrl: vi.fn(async () => undefined) }));

const info: Situation = { id: 'info' };
const incident: Situation = { id: 'incident', reportType: 'incident' };
const notice = { id: 'notice', text: 'Obs' };

test.each([
  [[], [], false, undefined, undefined],
  [[], [notice], false, 'info', 'With extra information'],
  [[info, info], [], false, 'info', 'With extra information'],
  [[info, incident, info], [notice], false, 'warning', 'With warnings'],
  [[], [], true, 'error', 'With critical warnings'],
])('situations %j, notices %j, cancelled %s: %s', (situations, notices, isCancelled, type, label) => {
  expect(getMsgTypeForMostCriticalSituationOrNotice(situations, notices, isCancelled)).toBe(type);
  const t = translators[Language.English];
  expect(getSituationOrNoticeA11yLabel(situations, notices, isCancelled, t)).toBe(label);
});

test.each<[(MessageType | undefined)[], MessageType | undefined]>([
  [[undefined, 'warning', undefined, 'info'], 'warning'],
  [['valid', 'info'], 'info'],
  [['warning', 'error', 'warning'], 'error'],
  [[undefined, undefined], undefined],
])('the most critical of %j is %s', (types, mostCritical) => {
  expect(types.reduce(toMostCriticalStatus, undefined)).toBe(mostCritical);
});

const NOON = '2025-03-05T12:00:00Z';
const LATER = '2025-03-05T13:00:00Z';
const EARLIER = '2025-03-05T11:00:00Z';

test.each([
  [undefined, true],
  [{ startTime: EARLIER, endTime: LATER }, true],
  [{ startTime: NOON }, false],
  [{ startTime: EARLIER, endTime: NOON }, false],
  [{ endTime: EARLIER }, false],
])('a situation of the period %j is valid at noon: %s', (validityPeriod, isValid) => {
  expect(isSituationValidAtDate(NOON)({ validityPeriod })).toBe(isValid);
});

test('the same disruption shows once', () => {
  const withoutId = (situationNumber?: string) => ({ situationNumber }) as Situation;
  const list = [
    info,
    { ...info, situationNumber: '1' },
    withoutId('1'),
    withoutId('1'),
    withoutId(),
    withoutId(),
  ];
  expect(getUniqueSituations(list)).toEqual([info, withoutId('1'), withoutId(), withoutId()]);
});

test('a message opens all that is known', async () => {
  const text = (value: string) => [{ lang: 'nob', value }];
  const infoLinks = [{ uri: 'https://example.org' }, { uri: '', label: 'Nowhere' }];
  renderScreen(
    <SituationMessageBox
      situation={{ ...incident, summary: text('Stengt bru'), advice: text('Ta ferja'), infoLinks }}
    />,
  );
  fireEvent.click(await screen.findByText('Stengt bru'));
  expect(await screen.findByText('Ta ferja')).toBeTruthy();
  expect(screen.queryByText('Nowhere')).toBeNull();

  fireEvent.click(screen.getByRole('link', { name: 'Les mer' }));
  expect(openExternalUrl).toHaveBeenCalledWith('https://example.org');
});
