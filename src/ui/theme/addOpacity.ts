/** A translucent form of a colour such as "#006a80". Colours in any other form stay as they are. */
export function addOpacity(color: string, alpha: number) {
  if (!color.startsWith('#') || color.length !== 7) return color;
  const [red, green, blue] = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  return `rgba(${red}, ${green}, ${blue}, ${alpha})`;
}
