import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';

/**
 * Reads the store while the screen is in front. A covered screen keeps its values, except for data that was removed,
 * because the next shopper may see the screen.
 */
export function useFocusedSelector<Value>(select: (state: RootState) => Value): Value {
  const isFocused = useIsFocused();
  const lastValue = useRef<{ value: Value }>(undefined);
  return useSelector((state: RootState) => {
    const value = select(state);
    if (isFocused || !lastValue.current || value === null) lastValue.current = { value };
    return lastValue.current.value;
  });
}
