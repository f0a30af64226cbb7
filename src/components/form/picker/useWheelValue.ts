import { useEffect, useRef, useState } from 'react';
import type { Option } from '../Option';

type Value = Option['value'];

interface Rules {
  isBasket?: boolean;
  newCTC?: boolean;
  isAddress?: boolean;
}

/**
 * What the open wheel stands at. It begins at the current value and then belongs to the shopper: only a basket
 * puts a corrected quantity there, and an address a place that was found while nothing had been chosen.
 */
export function useWheelValue(value: Value | undefined, { isBasket, newCTC, isAddress }: Rules) {
  const [held, setHeld] = useState<Value>('');
  const before = useRef(value);
  useEffect(() => {
    const isCorrected = isBasket && !newCTC && value !== before.current;
    const isFound = isAddress && held === '' && Boolean(value);
    before.current = value;
    if ((isCorrected || isFound) && value !== undefined) setHeld(value);
  }, [value, held, isBasket, newCTC, isAddress]);
  return [held, setHeld] as const;
}
