import { useEffect, useState } from 'react';
import { ProductService } from '@/features/product/services/ProductService';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

interface Cost {
  price: number;
  wasPrice: number;
}

/** What the chosen article costs; until that is known, what its colour costs. */
export function useArticlePrice(article: string | undefined, ofColour: Cost): Cost {
  const [known, setKnown] = useState<{ article: string; cost: Cost }>();
  useEffect(() => {
    if (!article) return;
    let isCurrent = true;
    ProductService.getPricePromotionData(article).then(
      ({ price, basePrice }) =>
        isCurrent &&
        price.value > 0 &&
        setKnown({ article, cost: { price: price.value, wasPrice: basePrice.value } }),
      (error) => Logger.info('The price of a size did not come', messageOf(error)),
    );
    return () => {
      isCurrent = false;
    };
  }, [article]);
  return known && known.article === article ? known.cost : ofColour;
}
