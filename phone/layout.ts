// The phone's own layout engine, which React Native carries along in C++.
import { type Node, type Yoga as Engine, loadYoga } from 'yoga-layout/load';
import { type HostView, textOf } from './hostView';

let Yoga: Engine;
/** Comes before any layout. */
export const startLayout = async () => void (Yoga = await loadYoga());

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
  /** Of the upper left corner, on the screen. */
  pageX: number;
  pageY: number;
}

const EDGES = { '': 8, Horizontal: 6, Vertical: 7, Start: 4, End: 5, Left: 0, Top: 1, Right: 2, Bottom: 3 };
const NUMBERS = `Width Height MinWidth MinHeight MaxWidth MaxHeight FlexBasis Flex FlexGrow FlexShrink
  AspectRatio`.split(/\s+/);
const GAPS = { gap: 2, rowGap: 1, columnGap: 0 };
/** Properties whose value is a word, and what the engine calls their kind. */
const WORDS = {
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  alignContent: 'ALIGN',
  justifyContent: 'JUSTIFY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  positionType: 'POSITION_TYPE',
  display: 'DISPLAY',
  overflow: 'OVERFLOW',
};
const lower = (name: string) => name[0]!.toLowerCase() + name.slice(1);
const upper = (name: string) => name[0]!.toUpperCase() + name.slice(1);

function applyStyle(node: Node, { position: positionType, ...rest }: HostView['props']) {
  const props: HostView['props'] = { ...rest, positionType };
  const set = (name: string, ...values: unknown[]) => {
    if (values.at(-1) !== undefined) (node as any)[`set${name}`](...values);
  };
  for (const name of NUMBERS) set(name, props[lower(name)]);
  for (const [name, code] of Object.entries(GAPS)) set('Gap', code, props[name]);
  for (const [name, kind] of Object.entries(WORDS)) {
    const word = String(props[name]).toUpperCase().replaceAll('-', '_');
    set(upper(name), Yoga[`${kind}_${word}` as keyof Engine]);
  }
  for (const [edge, code] of Object.entries(EDGES)) {
    set('Margin', code, props[`margin${edge}`]);
    set('Padding', code, props[`padding${edge}`]);
    set('Border', code, props[`border${edge}Width`]);
    if (code < EDGES.Horizontal) set('Position', code, props[lower(edge)]);
  }
}

/** As wide as text of this size is on average. */
export function breakLines(view: HostView, width: number) {
  const { fontSize = 14, lineHeight = fontSize * 1.2, letterSpacing = 0, numberOfLines } = view.props;
  const letter = fontSize * 0.5 + letterSpacing;
  const lines = textOf(view)
    .split('\n')
    .flatMap((paragraph) => {
      const broken = [''];
      for (const word of paragraph.split(/(?<=[ \u200b])/)) {
        if (broken.at(-1) && (broken.at(-1) + word.trimEnd()).length * letter > width) broken.push('');
        broken[broken.length - 1] += word;
      }
      return broken;
    });
  const shown = numberOfLines ? lines.slice(0, numberOfLines) : lines;
  return {
    lines: shown,
    width: Math.ceil(Math.max(...shown.map((line) => line.trimEnd().length)) * letter),
    height: shown.length * lineHeight,
  };
}

function build(view: HostView): Node {
  const node = Yoga.Node.create();
  applyStyle(node, view.props);
  if (view.type === 'RCTText')
    node.setMeasureFunc((width, mode) =>
      breakLines(view, mode === Yoga.MEASURE_MODE_UNDEFINED ? Infinity : width),
    );
  else if (/TextInput/.test(view.type))
    node.setMeasureFunc((width) => ({ width, height: (view.props.fontSize ?? 14) * 1.4 }));
  else if (/Switch/.test(view.type)) node.setMeasureFunc(() => ({ width: 51, height: 31 }));
  else if (!view.type.startsWith('RNSVG'))
    view.children.forEach((child, index) => node.insertChild(build(child), index));
  return node;
}

/** How far a view has been moved from its place. */
function getOffset({ transform }: HostView['props']) {
  const moves: { translateX?: number; translateY?: number }[] = Array.isArray(transform) ? transform : [];
  const sum = (name: 'translateX' | 'translateY') =>
    moves.reduce((offset, move) => offset + Number(move[name] ?? 0), 0);
  return { x: sum('translateX'), y: sum('translateY') };
}

/** Where each view stands, by its tag. */
export function layOut(views: HostView[], screen: { width: number; height: number }) {
  const frames = new Map<number, Frame>();
  const read = (view: HostView, node: Node, left: number, top: number) => {
    const { left: x, top: y, width, height } = node.getComputedLayout();
    const offset = getOffset(view.props);
    const [pageX, pageY] = [left + x + offset.x, top + y + offset.y];
    frames.set(view.tag, { x, y, width, height, pageX, pageY });
    for (let index = 0; index < node.getChildCount(); index++)
      read(view.children[index]!, node.getChild(index), pageX, pageY);
  };
  const root = Yoga.Node.create();
  views.forEach((view, index) => root.insertChild(build(view), index));
  root.calculateLayout(screen.width, screen.height, Yoga.DIRECTION_LTR);
  views.forEach((view, index) => read(view, root.getChild(index), 0, 0));
  root.freeRecursive();
  return frames;
}
