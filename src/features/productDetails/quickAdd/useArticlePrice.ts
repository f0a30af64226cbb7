import { ProductService } from '@/features/product/services/ProductService';
import { useAnswerFor } from '../hooks/useAnswerFor';

interface Cost {
  price: number;
  wasPrice: number;
}

/** What the chosen article costs; until that is known, what its colour costs. */
export function useArticlePrice(article = '', ofColour: Cost): Cost {
  const answer = useAnswerFor('The price of a size', article, ProductService.getPricePromotionData);
  return answer && answer.price.value > 0
    ? { price: answer.price.value, wasPrice: answer.basePrice.value }
    : ofColour;
}
