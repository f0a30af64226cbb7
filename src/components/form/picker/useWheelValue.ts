import { useEffect, useRef, useState } from 'react';
import type { Option } from '../Option';

type Value = Option['value'];

interface Rules {
  isBasket?: boolean;
  newCTC?: boolean;
  isAddress?: boolean;
}

/**
 * The wheel's value. It starts with the current one and then changes only by the shopper. Exceptions: a basket
 * corrects a quantity, and an address sets a place that was found before anything was chosen.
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
