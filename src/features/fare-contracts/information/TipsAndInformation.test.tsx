import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { followDocuments } from '@/platform/firebase/documents';
import { publishDocuments } from '@/testing/publishDocuments';
import { renderScreen } from '@/testing/renderScreen';
import { TipsAndInformation } from './TipsAndInformation';

vi.mock('@/platform/firebase/documents');

test('of the tips in a language that the traveller reads one is open at a time', async () => {
  vi.mocked(followDocuments).mockReturnValue(vi.fn());
  const say = (value: string) => [{ lang: 'nob', value }];
  renderScreen(<TipsAndInformation />, { language: 'en' });
  await publishDocuments('tipsAndInformation', {
    1: { title: say('Refusjon'), description: say('Få pengene tilbake') },
    2: { title: say('Barn'), description: say('Barn reiser gratis') },
    'without a title': { description: say('Nei') },
    'without a text': { title: say(''), description: say('Nei') },
  });
  const titles = screen.getAllByRole('button');
  expect(titles.map(({ textContent }) => textContent)).toEqual(['Barn', 'Refusjon']);

  fireEvent.click(titles[0]!);
  await screen.findByText('Barn reiser gratis');
  fireEvent.click(titles[1]!);
  await screen.findByText('Få pengene tilbake');
  expect(screen.queryByText('Barn reiser gratis')).toBeNull();
});
