import { I18nService } from '@/i18n/I18nService';
import { list, model, number, text } from '@/models/model';
import { RailProduct } from '@/models/RailProduct';

/** Type of a product in the shopper's language. The rail's tabs are named after it. */
export const kindOf = ({ typeEn, typeAr }: Pick<RailProduct, 'typeEn' | 'typeAr'>): string =>
  I18nService.isRTL ? typeAr : typeEn;

/** A rail's tabs: all products, then one for each kind. A product without a kind may say "null". */
export const tabsOf = (kinds: readonly string[]): string[] => [
  I18nService.t('common:all'),
  ...new Set(kinds.filter((kind) => kind && kind !== 'null')),
];

/** A titled list of products, with the engine's ids for reporting views and presses. */
export class ProductRecommendations extends model('ProductRecommendations', {
  title: text().withSetter(),
  template: text().withSetter(),
  products: list(() => RailProduct)
    .required()
    .withSetter(),
  actionId: number(-1).withSetter(),
  experienceId: number(-1).withSetter(),
}) {}
