/*
 * Adds amounts and a skin code to the general product, and reduces its variants to what a choice
 * of designs needs.
 */
import { list, text } from '@/models/model';
import { ProductDetail } from '@/models/ProductDetail';
import { Denominations } from './Denominations';

export interface GiftCardDesign {
  code: string;
  name: string;
  picture: string;
}

/** A gift card on sale: its variants are the designs that it comes in. */
export class GiftCardProductDetail extends ProductDetail.with('GiftCardProductDetail', {
  egiftCardSkinCode: text('Default'),
  denominations: list(() => Denominations).key('EGiftCardDenominations'),
}) {
  get designs(): GiftCardDesign[] {
    const { code, name, imageUrl, variants } = this;
    const designs = variants.map((design) => ({
      code: design.code,
      name: design.color,
      picture: design.colorImageUrl,
    }));
    // A card without variants counts as one design with its own code, name and picture, so the
    // result is never empty.
    return designs.length > 0 ? designs : [{ code, name, picture: imageUrl }];
  }
}
