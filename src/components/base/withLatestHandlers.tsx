import { type ComponentType, isValidElement, memo, useState } from 'react';
import { useLatest } from './useLatest';

type Handler = (...values: unknown[]) => unknown;
type Props = Record<string, unknown>;

const isHandler = (name: string, value: unknown): value is Handler =>
  typeof value === 'function' && /^on[A-Z]/.test(name);

/** False for elements and animated values. */
function isPlain(value: unknown): value is Props {
  if (typeof value !== 'object' || value === null || isValidElement(value)) return false;
  return Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
}

/** Styles and options are often created inline, so they are compared by content. */
function isSame(one: unknown, other: unknown, depth: number): boolean {
  if (Object.is(one, other)) return true;
  if (depth === 0 || !isPlain(one) || !isPlain(other)) return false;
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  const names = Object.keys(one);
  return (
    names.length === Object.keys(other).length &&
    names.every((name) => name in other && isSame(one[name], other[name], depth - 1))
  );
}

export const looksSame = (one: object, other: object): boolean => isSame(one, other, 4);

/**
 * A control that is rendered again only when its design changes, not for new handlers. A press always runs the handler of
 * the latest render.
 */
export function withLatestHandlers<Own extends object>(Control: ComponentType<Own>): ComponentType<Own> {
  const Memoised = memo(Control as ComponentType<Props>, looksSame);

  function WithLatestHandlers(own: Own) {
    const props = own as Props;
    const latest = useLatest(props);
    const [stableHandlers] = useState<Record<string, Handler>>({});
    const stableProps = { ...props };
    for (const [name, value] of Object.entries(props)) {
      if (!isHandler(name, value)) continue;
      stableHandlers[name] ??= (...values) => (latest.current[name] as Handler | undefined)?.(...values);
      stableProps[name] = stableHandlers[name];
    }
    return <Memoised {...stableProps} />;
  }
  WithLatestHandlers.displayName = Control.displayName ?? Control.name;
  return WithLatestHandlers;
}
