import { useState } from 'react';

/** Which quays are folded: some fold by themselves, and the traveller can fold and unfold each of them. */
export function useFoldedQuays(foldedByThemselves: string[]) {
  const [previous, setPrevious] = useState(foldedByThemselves);
  const [turned, setTurned] = useState<string[]>([]);

  // A quay that now folds or unfolds by itself forgets what the traveller did before.
  if (previous.join() !== foldedByThemselves.join()) {
    setPrevious(foldedByThemselves);
    setTurned(turned.filter((id) => previous.includes(id) === foldedByThemselves.includes(id)));
  }

  const isFolded = (id: string) => foldedByThemselves.includes(id) !== turned.includes(id);
  const turn = (id: string) =>
    setTurned((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));
  return { isFolded, turn };
}
