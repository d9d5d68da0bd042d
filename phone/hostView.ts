/** A view as the phone would draw it. */
export interface HostView {
  tag: number;
  type: string;
  props: Record<string, any>;
  children: HostView[];
  /** React's own record of the view: events go to it. */
  instance: object;
}

export const textOf = ({ type, props, children }: HostView): string =>
  type === 'RCTRawText' ? props.text : children.map(textOf).join('');

/** What a screen reader says, without its pauses and the places where a word may break. */
export const speak = (view: HostView) =>
  read(view)
    .replaceAll(/[\u00ad\u200b]/g, '')
    .replaceAll(/\s+/g, ' ')
    .trim();

/** An element without a label is called after all that stands in it. */
const read = (view: HostView): string =>
  view.props.accessibilityLabel ??
  (view.type === 'RCTText' ? textOf(view) : view.children.map(read).join(' '));
