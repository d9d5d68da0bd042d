import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { showAlert } from '@/platform/alert';
import { renderRoutes } from '@/testing/renderRoutes';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { useCloseOnUserChange } from './useCloseOnUserChange';

function App() {
  useCloseOnUserChange();
  const { open } = useBottomSheetContext();
  const askToEndTrip = () => {
    open(() => 'Your trip');
    showAlert('End it?');
  };
  return <button onClick={askToEndTrip}>End trip</button>;
}

test('what a traveller has opened is closed for the next one', async () => {
  const { changeAccount } = await renderRoutes({ App }, [{ name: 'App' }], { auth: { userId: undefined } });
  const getOpen = () => ['Your trip', 'End it?'].filter((text) => screen.queryByText(text));
  fireEvent.click(screen.getByText('End trip'));
  for (const userId of ['eva', undefined, 'eva']) changeAccount({ userId });
  expect(getOpen()).toEqual(['Your trip', 'End it?']);
  changeAccount({ userId: 'liv' });
  expect(getOpen()).toEqual([]);
});
