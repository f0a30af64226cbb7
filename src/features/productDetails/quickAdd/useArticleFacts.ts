import { ProductDetailRepository } from '@/features/product/services/ProductDetailRepository';
import { ProductService } from '@/features/product/services/ProductService';
import { productOptions, productRequest } from '@/features/product/services/productRequests';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductDetail } from '@/models/ProductDetail';
import type { SearchProduct } from '@/models/SearchProduct';
import { useAnswerFor } from '../hooks/useAnswerFor';

/** Without counting as a visit of the product's page. */
const askProduct = async (code: string): Promise<ProductDetail> => {
  const request = productRequest(code, productOptions.static());
  return ObjectMapper.deserialize(ProductDetail, await ProductDetailRepository.getStaticProduct(request));
};

/**
 * What the search does not know of a product: its size guide, and what the chosen article costs and could get. Until
 * that is known, it costs what its colour costs.
 */
export function useArticleFacts({ id, size, price, wasPrice }: SearchProduct, article = '', isShown = true) {
  const product = useAnswerFor('A product', isShown && size.length > 0 ? id : '', askProduct);
  const asked = isShown ? article || id : '';
  const answer = useAnswerFor('The price of an article', asked, ProductService.getPricePromotionData);
  const isPriced = article !== '' && answer !== undefined && answer.price.value > 0;
  return {
    product,
    price: isPriced ? answer.price.value : price,
    wasPrice: isPriced ? answer.basePrice.value : wasPrice,
    offers: answer?.potentialPromotions.filter(({ title }) => title !== '') ?? [],
  };
}
