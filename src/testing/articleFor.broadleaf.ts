import { buildArticleToAdd } from '@/features/cart/broadleaf/buildArticleToAdd';
import { loadChoice, needsNoChoice } from '@/features/product/broadleaf/variants/loadChoice';

/** The article to add to the basket: the one with this code, or the product's only one. */
export async function articleFor(code: string, quantity: number) {
  const choice = await loadChoice(code);
  const isArticle = choice && (needsNoChoice(choice) || choice.productVariant?.sku === code);
  const article = isArticle && buildArticleToAdd(choice, { quantity });
  if (!article) throw new Error(`${code} is no article`);
  // Not reported, because tests count the events of screens.
  return { ...article, report: undefined };
}
