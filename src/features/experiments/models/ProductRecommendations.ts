import { I18nService } from '@/i18n/I18nService';
import { CMSProductRail } from '@/models/CMSProductRail';
import { list, model, number, text } from '@/models/model';

/** What rails show for a product without a type. */
const NO_TYPE = ['', 'null'];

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
    const types = this.products.map(({ typeEn, typeAr }) => (I18nService.isRTL ? typeAr : typeEn));
    const names = new Set(types.filter((type) => !NO_TYPE.includes(type)));
    return [I18nService.t('common:all'), ...names].map((categoryName) => ({ categoryName }));
  }
}
