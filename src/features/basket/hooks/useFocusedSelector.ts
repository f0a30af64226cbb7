import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';

/**
 * Reads the store while the screen is in front. One that lies beneath others is not drawn for what they change, but
 * what is gone altogether may be another shopper's by the time the screen comes back.
 */
export function useFocusedSelector<Value>(select: (state: RootState) => Value): Value {
  const isFocused = useIsFocused();
  const seen = useRef<{ value: Value }>(undefined);
  return useSelector((state: RootState) => {
    const value = select(state);
    if (isFocused || !seen.current || value === null) seen.current = { value };
    return seen.current.value;
  });
}
