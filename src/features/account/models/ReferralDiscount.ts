import { flag, model, text } from '@/models/model';

/** What a friend gets who comes by the shopper's link. */
export class ReferralDiscount extends model('ReferralDiscount', {
  discount: text(),
  concept: text(),
  referralEnabled: flag(),
  socialMediaMessage: text(),
}) {
  get getDiscountPercentage(): string {
    return this.discount || '10%';
  }
}
