/*
 * Models the answer of the Vue service as rails with their products and strategies. What a rail
 * looks like on a page is not in the answer: position, title and tabs are looked up in the
 * configuration by `slot_id`.
 */
import type { VuePage } from '@/config/accessors/recommendations';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { amount, list, model, text, values } from '@/models/model';
import type { BackEndBadge } from '@/models/RailProduct';

export class VueProduct extends model('VueProduct', {
  id: text(),
  code: text(),
  colorVariantCode: text(),
  title: text(),
  brand: text(),
  concept: text(),
  image_link: text(),
  price: amount(),
  sale_price: amount(),
  employee_price: amount(),
  type_en: text(),
  type_ar: text(),
  badges: values<BackEndBadge>(),
}) {
  /**
   * Chosen at each access, so the same product gives its Arabic type once the app runs right to
   * left.
   */
  get kind(): string {
    return I18nService.isRTL ? this.type_ar : this.type_en;
  }
}

class Strategy extends model('Strategy', { id: text(), name: text() }) {}

/** A rail with its position, its products, and the strategy that chose each of them. */
export class VueModule extends model('VueModule', {
  module_name: text(),
  slot_id: text(),
  module_id: text(),
  data: list(() => VueProduct),
  tiles: list(() => Strategy),
}) {
  /** Position on the page, from the top. */
  get order(): number {
    return ConfigHelper.getConfigVueRecoModelDisplayIndexSlot(this.slot_id);
  }
  titleOn(page: VuePage): string {
    // An empty title in the configuration also falls back to the name from the service.
    return ConfigHelper.getConfigVueRecoModelDetailsForSlot(this.slot_id, page) || this.module_name;
  }
  hasTabs(page: VuePage): boolean {
    return ConfigHelper.getConfigForVueTabs(this.slot_id, page);
  }
}
