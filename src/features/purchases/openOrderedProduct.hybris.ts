import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { conceptOf } from '@/features/cart/models/entrySections';
import { makeProductUrl } from '@/navigation/links/productLinks';
import { openProduct } from '@/navigation/openProduct';
import { navigateToBrand } from '@/navigation/otherApps';

/** Opens the page of an ordered article, in this app or in that of the brand that sold it. */
export function openOrderedProduct(entry: CartLine, site = ''): void {
  const { product, productName: name, thumbnailImage: picture } = entry;
  if (!product?.code) return;
  const appConcept = ConfigHelper.getConceptName().toLowerCase();
  const concept = conceptOf(entry)?.code.toLowerCase() ?? '';
  const isHere =
    site === '' ||
    concept === appConcept ||
    site.toLowerCase().includes(appConcept) ||
    ConfigHelper.isPellanSisterConcept(concept) ||
    !ConfigHelper.isGCCQRTConcept(concept);
  if (isHere) {
    openProduct({ code: product.code, name, picture }, { from: 'OrderDetails' });
    return;
  }
  const isPellan = ConfigHelper.isRedirectionRestricted() && ConfigHelper.isRedirectToPW(concept);
  const address = ConfigHelper.isSEOProductURLEnabled() ? product.url : '';
  navigateToBrand(makeProductUrl(address || product.code), isPellan ? 'pellan' : concept);
}
