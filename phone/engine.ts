import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import vm from 'node:vm';

/** What Node has, or will have, and Hermes lacks: the engine of React Native 0.85. */
const LACKING =
  `Array.prototype.toSorted Array.fromAsync Object.groupBy Map.groupBy Promise.withResolvers Iterator
  FinalizationRegistry SharedArrayBuffer Atomics WebAssembly Intl.Locale Intl.PluralRules Intl.RelativeTimeFormat
  Intl.ListFormat Intl.DisplayNames Intl.Segmenter`.split(/\s+/);

const insidePhone = readFileSync(fileURLToPath(new URL('insidePhone.js', import.meta.url)), 'utf8');

export type Method = (...args: any[]) => unknown;

/** A method or an arrow function, but no class. */
export const isMethod = (value: unknown): value is Method =>
  typeof value === 'function' && value.prototype === undefined;

const isPlain = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** A world for JavaScript like the phone's, with nothing in it but the language. */
export function createWorld() {
  let isOver = false;
  const world = vm.createContext({});
  vm.runInContext(LACKING.map((name) => `delete ${name};`).join(''), world);
  const inside = vm.runInContext(insidePhone, world);

  /** What crosses over to the app becomes of its own world: data, promises, errors, and what methods answer. */
  function adopt(value: unknown): any {
    if (value instanceof Promise)
      return new inside.Promise((resolve: Method, reject: Method) =>
        value.then(
          whileItLasts((answer) => resolve(adopt(answer))),
          whileItLasts((error) => reject(adoptError(error))),
        ),
      );
    if (isMethod(value)) return (...args: unknown[]) => adopt(value(...args));
    if (Array.isArray(value)) return inside.Array.from(value.map(adopt));
    if (isPlain(value))
      return inside.Object.fromEntries(Object.entries(value).map(([key, content]) => [key, adopt(content)]));
    return value;
  }

  const adoptError = ({ message, code = 'unknown' }: { message: string; code?: string }) =>
    Object.assign(new inside.Error(message), {
      code,
      userInfo: adopt({ code: code.replace(/^\w+\//, ''), message }),
    });

  /** Nothing that comes from outside runs any more after the end. */
  const whileItLasts =
    <Args extends unknown[]>(run: (...args: Args) => unknown) =>
    (...args: Args) =>
      isOver ? undefined : run(...args);
  const end = () => void (isOver = true);

  return { world, inside, adopt, whileItLasts, end };
}
