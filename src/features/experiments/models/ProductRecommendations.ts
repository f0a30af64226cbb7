import { I18nService } from '@/i18n/I18nService';
import { CMSProductRail } from '@/models/CMSProductRail';
import { list, model, number, text } from '@/models/model';

/** What rails show for a product without a type. */
const NO_TYPE = ['', 'null'];

/** What a product is, in the shopper's language; the rail's tabs are named so. */
export const kindOf = ({ typeEn, typeAr }: Pick<CMSProductRail, 'typeEn' | 'typeAr'>): string =>
  I18nService.isRTL ? typeAr : typeEn;

/** One rail: a titled list of products, with the engine's ids for its impressions and clicks. */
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
