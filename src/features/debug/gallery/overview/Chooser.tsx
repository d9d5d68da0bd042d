import { type ReactNode, useState } from 'react';

interface ChooserProps<Value> {
  start: Value;
  children: (value: Value, choose: (value: Value) => void) => ReactNode;
}

/** Remembers what is chosen in a sample, so that it can be tried. */
export function Chooser<Value>({ start, children }: ChooserProps<Value>) {
  const [value, choose] = useState(start);
  return children(value, choose);
}
