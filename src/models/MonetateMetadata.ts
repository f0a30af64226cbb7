import { I18nService } from '@/i18n/I18nService';
import { model, number, text } from './model';

export class MonetateMetadata extends model('MonetateCartPageCta', {
  text: text(),
  text_ar: text(),
  backgroundColor: text(),
  color: text(),
  font: number(16),
}) {
  get getDisplayText(): string {
    return I18nService.isRTL ? this.text_ar : this.text;
  }
}
