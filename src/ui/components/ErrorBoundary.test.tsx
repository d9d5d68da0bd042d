import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { beforeEach, expect, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import { supportChat } from '@/platform/supportChat';
import { ErrorBoundary } from './ErrorBoundary';

const notify = vi.spyOn(errorReporter, 'notify').mockReturnValue(undefined);
const logEvent = vi.spyOn(supportChat, 'logEvent');

let isBroken = true;
function Ticket() {
  const [isNew] = useState(!isBroken);
  if (isBroken) throw new Error('No zone');
  return isNew ? 'Zone A' : 'Old';
}

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, 'error').mockReturnValue(undefined);
  isBroken = true;
});

test('a crash is reported, and the app can be started anew', async () => {
  logEvent.mockImplementation(() => {
    throw new Error('The chat is off');
  });
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ErrorBoundary type="full-screen">
        <Ticket />
      </ErrorBoundary>
    </SafeAreaProvider>,
  );
  expect(screen.getByText('Feilkode: 1')).toBeTruthy();
  expect(notify).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'No zone' }),
    expect.objectContaining({ metadata: { metadata: { stack: expect.stringContaining('Ticket') } } }),
  );
  expect(logEvent).toHaveBeenCalledWith('error-boundary', expect.objectContaining({ error: 'No zone' }));

  isBroken = false;
  fireEvent.click(screen.getByText('Start appen på nytt'));
  expect(screen.getByText('Zone A')).toBeTruthy();
});

test('one part that fails leaves the others alone', () => {
  render(
    <>
      <ErrorBoundary message="Vi klarte ikke å vise billetten.">
        <Ticket />
      </ErrorBoundary>
      <ErrorBoundary message="">En annen billett</ErrorBoundary>
    </>,
  );
  expect(screen.getByText('Vi klarte ikke å vise billetten.')).toBeTruthy();
  expect(screen.getByText('En annen billett')).toBeTruthy();
});
