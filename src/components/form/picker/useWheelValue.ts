import { useEffect, useRef, useState } from 'react';
import type { Option } from '../Option';

type Value = Option['value'];

/**
 * What the open wheel stands at. It begins at the current value and then belongs to the shopper: only a basket
 * puts a corrected quantity there.
 */
export function useWheelValue(value: Value | undefined, isBasket: boolean) {
  const [held, setHeld] = useState<Value>('');
  const before = useRef(value);
  useEffect(() => {
    const isCorrected = isBasket && value !== before.current;
    before.current = value;
    if (isCorrected && value !== undefined) setHeld(value);
  }, [value, isBasket]);
  return [held, setHeld] as const;
}
