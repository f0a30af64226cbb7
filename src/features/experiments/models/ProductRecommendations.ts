import { I18nService } from '@/i18n/I18nService';
import { CMSProductRail } from '@/models/CMSProductRail';
import { list, model, number, text } from '@/models/model';

/** Type of products that have none. */
const NO_TYPE = ['', 'null'];

/** Type of a product in the shopper's language. The rail's tabs are named after it. */
export const kindOf = ({ typeEn, typeAr }: Pick<CMSProductRail, 'typeEn' | 'typeAr'>): string =>
  I18nService.isRTL ? typeAr : typeEn;

/** A titled list of products, with the engine's ids for reporting views and presses. */
export class ProductRecommendations extends model('ProductRecommendations', {
  title: text().withSetter(),
  template: text().withSetter(),
  products: list(() => CMSProductRail)
    .required()
    .withSetter(),
  actionId: number(-1).withSetter(),
  experienceId: number(-1).withSetter(),
}) {
  /** The rail's tabs: all products, then one for each kind of product. */
  getProductCategoryNames(): { categoryName: string }[] {
    const names = new Set(this.products.map(kindOf).filter((type) => !NO_TYPE.includes(type)));
    return [I18nService.t('common:all'), ...names].map((categoryName) => ({ categoryName }));
  }
}
