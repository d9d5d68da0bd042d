import { Resvg } from '@resvg/resvg-js';
import { findShown } from './accessibility';
import { type Fabric, SCREEN } from './fabric';
import type { HostView } from './hostView';
import { type Frame, breakLines } from './layout';

const roboto = 'node_modules/@expo-google-fonts/roboto';
const font = {
  loadSystemFonts: false,
  defaultFontFamily: 'Roboto',
  fontFiles: [`${roboto}/400Regular/Roboto_400Regular.ttf`, `${roboto}/700Bold/Roboto_700Bold.ttf`],
};

/** The part of the screen that a view may draw on. */
type Region = Record<'left' | 'top' | 'right' | 'bottom', number>;
const WHOLE: Region = { left: 0, top: 0, right: SCREEN.width, bottom: SCREEN.height };

/** Roughly what the phone shows, as a PNG file. */
export function drawScreen(fabric: Fabric) {
  const draw = (view: HostView, region: Region): string => {
    const { props, type } = view;
    const frame = fabric.frameOf(view);
    const { pageX: x, pageY: y, width, height } = frame;
    const own = cut(region, frame);
    // The renderer fails at groups that lie wholly outside their clip.
    if (findShown([view]).length === 0 || own.left > own.right || own.top > own.bottom) return '';
    if (type === 'RCTText') return drawText(view, frame);
    if (type.startsWith('RNSVGSvg')) {
      const { minX = 0, minY = 0, vbWidth = width, vbHeight = height } = props;
      const attributes = { x, y, width, height, viewBox: [minX, minY, vbWidth, vbHeight].join(' ') };
      return width && height
        ? `<svg ${toAttributes(attributes)}>${view.children.map(drawShape).join('')}</svg>`
        : '';
    }
    const isClipped = (props.overflow ?? 'visible') !== 'visible';
    const children = view.children.map((child) => draw(child, isClipped ? own : region)).join('');
    const clip = `<clipPath id="c${view.tag}"><rect ${toAttributes({ x, y, width, height })}/></clipPath>`;
    const content =
      isClipped && children ? `${clip}<g clip-path="url(#c${view.tag})">${children}</g>` : children;
    return `<g opacity="${props.opacity ?? 1}">${drawBox(view, frame)}${content}</g>`;
  };
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${toAttributes(SCREEN)}>
    <rect width="100%" height="100%" fill="white"/>
    ${fabric.views.map((view) => draw(view, WHOLE)).join('')}</svg>`;
  return new Resvg(svg, { font }).render().asPng();
}

const cut = (region: Region, { pageX, pageY, width, height }: Frame): Region => ({
  left: Math.max(region.left, pageX),
  top: Math.max(region.top, pageY),
  right: Math.min(region.right, pageX + width),
  bottom: Math.min(region.bottom, pageY + height),
});

const toAttributes = (attributes: object) =>
  Object.entries(attributes)
    .map(([name, value]) => `${name}="${value}"`)
    .join(' ');

const toColor = (argb?: number) =>
  typeof argb === 'number'
    ? `rgba(${(argb >> 16) & 255},${(argb >> 8) & 255},${argb & 255},${(argb >>> 24) / 255})`
    : 'none';

function drawBox({ props }: HostView, { pageX: x, pageY: y, width, height }: Frame) {
  if (width === 0 || height === 0) return '';
  const rx = Math.min(props.borderRadius ?? props.borderTopLeftRadius ?? 0, height / 2);
  const [fill, stroke] = [toColor(props.backgroundColor), toColor(props.borderWidth && props.borderColor)];
  const looks = { fill, stroke, 'stroke-width': props.borderWidth ?? 0 };
  return `<rect ${toAttributes({ x, y, width, height, rx, ...looks })}/>`;
}

function drawShape({ type, props, children }: HostView): string {
  const { d, x, y, width, height, rx = 0, cx, cy, r, strokeWidth = 1 } = props;
  const looks = {
    fill: toColor(props.fill?.payload),
    stroke: toColor(props.stroke?.payload),
    'stroke-width': strokeWidth,
  };
  if (type === 'RNSVGPath') return `<path ${toAttributes({ d, ...looks })}/>`;
  if (type === 'RNSVGRect') return `<rect ${toAttributes({ x, y, width, height, rx, ...looks })}/>`;
  if (type === 'RNSVGCircle') return `<circle ${toAttributes({ cx, cy, r, ...looks })}/>`;
  return children.map(drawShape).join('');
}

function drawText(view: HostView, { pageX, pageY, width }: Frame) {
  const { fontSize = 14, lineHeight = fontSize * 1.2, fontFamily = '', fontWeight, textAlign } = view.props;
  const isCentred = textAlign === 'center';
  const looks = {
    x: isCentred ? pageX + width / 2 : pageX,
    'text-anchor': isCentred ? 'middle' : 'start',
    'font-size': fontSize,
    'font-weight': /Bold/.test(fontFamily) || fontWeight === 'bold' || fontWeight >= 600 ? 700 : 400,
    fill: toColor(view.props.color ?? 0xff000000),
  };
  return breakLines(view, width + 1)
    .lines.map((line, index) => {
      const y = pageY + lineHeight * (index + 0.5) + fontSize * 0.35;
      return `<text y="${y}" ${toAttributes(looks)}>${line.replace(/[<&]/g, (sign) => `&#${sign.charCodeAt(0)};`)}</text>`;
    })
    .join('');
}
