import { I18nService } from '@/i18n/I18nService';
import { list, model, number, text } from '@/models/model';
import { RailProduct } from '@/models/RailProduct';

/** Type of a product in the shopper's language. Shoppers can choose a rail's products by it. */
export const kindOf = ({ typeEn, typeAr }: Pick<RailProduct, 'typeEn' | 'typeAr'>): string =>
  I18nService.isRTL ? typeAr : typeEn;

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
