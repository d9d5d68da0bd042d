/*
 * Walks through the phone field in a rendered form: the list is gone after a country is picked and
 * after the number field gets focus, and the clear button empties the number.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { PhoneInputSectionItem } from './PhoneInputSectionItem';

/**
 * Holds prefix and number as a screen would, since the field takes both from its parent and a pick
 * shows only once the state here has changed.
 */
function PhoneForm() {
  const [prefix, setPrefix] = useState('47');
  const [number, setNumber] = useState('');
  return (
    <PhoneInputSectionItem
      label="Telefonnummer"
      prefix={prefix}
      onChangePrefix={setPrefix}
      value={number}
      onChangeText={setNumber}
      showClear
    />
  );
}

test('the traveller picks a country, types a number and clears it', async () => {
  render(<PhoneForm />);
  fireEvent.click(screen.getByText('+47'));
  // `findByText` waits, since the list starts with a few countries and gets the others later.
  fireEvent.click(await screen.findByText('Sweden'));
  expect(screen.getByText('+46')).toBeTruthy();
  expect(screen.queryByText('Denmark')).toBeNull();

  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Telefonnummer' });
  fireEvent.click(screen.getByText('+46'));
  fireEvent.focus(field);
  expect(screen.queryByText('Denmark')).toBeNull();

  fireEvent.change(field, { target: { value: '701234567' } });
  fireEvent.click(screen.getByRole('button', { name: 'Tøm redigeringsfelt' }));
  expect(field.value).toBe('');
});
