import { render, screen } from '@testing-library/react';
import { type ElementType, createElement } from 'react';
import { TextInput, View } from 'react-native';
import { expect, test, vi } from 'vitest';

test('on a phone each element with a test id shows it, once, until that is switched off', async () => {
  const phone = await vi.importActual<typeof import('./testIdLabels')>('./testIdLabels.tsx');
  const runtime = { jsx: (type: ElementType, props: object) => createElement(type, props) };
  const draw = () =>
    runtime.jsx(View, {
      testID: 'form',
      children: [
        runtime.jsx(TextInput, { key: 1, testID: 'name', defaultValue: 'Kari' }),
        runtime.jsx(TextInput, { key: 2, testID: '' }),
      ],
    });
  const setLabels = (isOn: boolean) => phone.setTestIdLabels(isOn, [runtime]);
  const { container, rerender } = render(draw());
  expect(container.textContent).toBe('');

  setLabels(true);
  setLabels(true);
  rerender(draw());
  expect(container.textContent).toBe('formname');
  const field = screen.getByTestId('name');
  rerender(draw());
  // Otherwise it would lose what is being typed.
  expect(screen.getByTestId('name')).toBe(field);

  setLabels(false);
  rerender(draw());
  expect(container.textContent).toBe('');
});
