import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { RailProduct } from '@/models/RailProduct';
import { tileOf } from './railTile';

/** Makes the tiles of a rail, at the prices of this shopper. */
export function useTileOf() {
  const isEmployee = useSelector(UserSelector.isEmployee);
  return useCallback((product: RailProduct) => tileOf(product, isEmployee), [isEmployee]);
}
