/** A filter that keeps the first of equal elements. */
export const onlyUniques = <Element>(element: Element, index: number, list: readonly Element[]) =>
  list.indexOf(element) === index;

/** Makes a filter that keeps the first element for each value of a field, and all without one if asked to. */
export const onlyUniquesBasedOnField =
  <Element>(field: keyof Element, keepsThoseWithoutField = false) =>
  (element: Element, _index: number, list: readonly Element[]) =>
    (keepsThoseWithoutField && element[field] === undefined) ||
    list.find((other) => other[field] === element[field]) === element;
