import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { ButtonSectionItem } from './ButtonSectionItem';
import { CounterSectionItem } from './CounterSectionItem';
import { ExpandableSectionItem } from './ExpandableSectionItem';
import { TextInputSectionItem } from './TextInputSectionItem';
import { ToggleSectionItem } from './ToggleSectionItem';

test('an icon with an action of its own does not press the row', () => {
  const onPress = vi.fn();
  const onIconPress = vi.fn();
  render(
    <ButtonSectionItem
      label="Fra"
      testID="row"
      onPress={onPress}
      icon="arrow-upleft"
      onIconPress={onIconPress}
      iconAccessibility={{ accessibilityRole: 'button', accessibilityLabel: 'Min posisjon' }}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Min posisjon' }));
  expect([onPress, onIconPress].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  fireEvent.click(screen.getByTestId('row'));
  expect([onPress, onIconPress].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test('a press anywhere on the row starts typing, and one that clears the field goes on with it', () => {
  render(<TextInputSectionItem label="Fornavn" value="Kari" showClear />);
  const field = screen.getByRole('textbox', { name: 'Fornavn' });
  for (const pressed of [screen.getByText('Fornavn'), screen.getByRole('button')]) {
    field.blur();
    fireEvent.click(pressed);
    expect(document.activeElement).toBe(field);
  }
});

test('in an accordion one open row closes the other', () => {
  function Accordion() {
    const [open, setOpen] = useState<string>();
    return ['A', 'B'].map((name) => (
      <ExpandableSectionItem
        key={name}
        text={name}
        testID={name}
        expanded={open === name}
        onPress={(isExpanded) => setOpen(isExpanded ? name : undefined)}
        expandContent={<Text>{`Om ${name}`}</Text>}
      />
    ));
  }
  render(<Accordion />);
  fireEvent.click(screen.getByTestId('A'));
  expect(screen.queryByText('Om A')).not.toBeNull();
  fireEvent.click(screen.getByTestId('B'));
  expect(screen.queryByText('Om A')).toBeNull();
  expect(screen.queryByText('Om B')).not.toBeNull();
  expect(screen.getByTestId('B').getAttribute('aria-expanded')).toBe('true');
});

test('a switch turns at once, tells its screen afterwards, and turns back when the screen says so', async () => {
  const onValueChange = vi.fn();
  const row = (value: boolean) => (
    <ToggleSectionItem text="Varsler" value={value} onValueChange={onValueChange} />
  );
  const { rerender } = render(row(false));
  const isOn = () => screen.getByRole<HTMLInputElement>('switch', { name: 'Varsler' }).checked;
  fireEvent.click(await screen.findByRole('switch'));
  expect(isOn()).toBe(true);
  expect(onValueChange).not.toHaveBeenCalled();
  await waitFor(() => expect(onValueChange).toHaveBeenCalledWith(true));

  rerender(row(true));
  rerender(row(false));
  expect(isOn()).toBe(false);
});

test('nobody can be taken away from none', () => {
  const removeCount = vi.fn();
  const row = (count: number) => (
    <CounterSectionItem
      text="Voksen"
      count={count}
      addCount={vi.fn()}
      removeCount={removeCount}
      testID="adult"
    />
  );
  const { rerender } = render(row(0));
  fireEvent.click(screen.getByTestId('adult_rem'));
  expect(removeCount).not.toHaveBeenCalled();
  rerender(row(1));
  fireEvent.click(screen.getByTestId('adult_rem'));
  expect(removeCount).toHaveBeenCalledOnce();
});
