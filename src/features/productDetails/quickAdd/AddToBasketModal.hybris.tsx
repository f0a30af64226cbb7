import { useState } from 'react';
import type { QuickAddProps } from '@/features/cart/quickAdd/quickAddSheet';
import type { SearchProduct } from '@/models/SearchProduct';
import { VariantAttribute } from '@/utils/constants/catalogue';
import { isCityNeeded } from '../delivery/useCity';
import { AddAtOnce } from './hybris/AddAtOnce';
import { QuickAddSheet } from './hybris/QuickAddSheet';

/** A colour, a size, or the city of a large item. */
const hasChoice = ({ siblings, size, isLargeItem }: SearchProduct): boolean =>
  siblings.length > 0 || size.length > 1 || isCityNeeded(isLargeItem);

/** Adds a listed product to the basket. The sheet may exchange it for another product. */
export function AddToBasketModal(props: QuickAddProps) {
  const [{ product, size }, setShown] = useState<{ product: SearchProduct; size?: string }>({
    product: props.product,
    size: props.product.size.find(({ size }) =>
      props.preferredOptions?.[VariantAttribute.Size]?.includes(size),
    )?.size,
  });
  if (!hasChoice(props.product)) return <AddAtOnce {...props} />;
  return (
    <QuickAddSheet
      key={product.id}
      {...props}
      product={product}
      preferredSize={size}
      onExchange={(other, pressedSize) => setShown({ product: other, size: pressedSize })}
    />
  );
}
