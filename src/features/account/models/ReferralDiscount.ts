import { flag, model, text } from '@/models/model';

/** The discount for a friend who comes by the shopper's link. */
export class ReferralDiscount extends model('ReferralDiscount', {
  discount: text(),
  referralEnabled: flag(),
  socialMediaMessage: text(),
}) {
  get getDiscountPercentage(): string {
    return this.discount || '10%';
  }
}
