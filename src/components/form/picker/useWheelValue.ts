import { useEffect, useRef, useState } from 'react';
import type { Option } from '../Option';

type Value = Option['value'];

/**
 * The open wheel's value. It starts at the current one, and then only the shopper changes it, except that a basket may
 * set a corrected quantity.
 */
export function useWheelValue(value: Value | undefined, isBasket: boolean) {
  const [wheelValue, setWheelValue] = useState<Value>('');
  const previousValue = useRef(value);
  useEffect(() => {
    const isCorrected = isBasket && value !== previousValue.current;
    previousValue.current = value;
    if (isCorrected && value !== undefined) setWheelValue(value);
  }, [value, isBasket]);
  return [wheelValue, setWheelValue] as const;
}
