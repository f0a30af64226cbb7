import { useEffect, useRef, useState } from 'react';
import type { Option } from '../Option';

type Value = Option['value'];

/**
 * The open wheel's value. It starts at the current one, and then only the shopper changes it, except that a basket may
 * set a corrected quantity.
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
