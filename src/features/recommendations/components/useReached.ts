import { type RefObject, useState } from 'react';
import type { View } from 'react-native';
import { useSeen } from '@/components/base/useSeen';

/** True once the shopper has scrolled to a rail. Where the page doesn't say it, the rail watches for itself. */
export function useReached(
  frame: RefObject<View | null>,
  isThere: boolean,
  isReachedByPage?: boolean,
): boolean {
  const [isReached, setReached] = useState(false);
  const isWatching = isThere && isReachedByPage === undefined && !isReached;
  useSeen(frame, () => setReached(true), isWatching);
  return isReachedByPage ?? isReached;
}
