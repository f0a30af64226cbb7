import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { pricesFor } from '@/models/employeePrice';
import { copyWith } from '@/models/model';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { percentOff } from '@/utils/percentOff';
import { UserSelector } from './UserSelector';

function applyEmployeePrices(product: SearchProduct): SearchProduct {
  const prices = pricesFor(product, true);
  return copyWith(product, { ...prices, percentageDiscount: percentOff(prices.price, prices.wasPrice) });
}

/** The products at the prices that their pages will show to this shopper. */
export function useEmployeePrices(products: readonly SearchProduct[]): readonly SearchProduct[] {
  const isEmployee = useSelector(UserSelector.isEmployee);
  return useMemo(
    () => (isHybris && isEmployee ? products.map(applyEmployeePrices) : products),
    [products, isEmployee],
  );
}
