import { any, flag, model, text } from './model';

/** A saved card. Its number is masked. */
export class PaymentCard extends model('PaymentCard', {
  id: text(),
  accountHolderName: text(),
  cardNumber: text(),
  cardBinNumber: text(),
  cardType: any<{ code: string } | undefined>(),
  cardProviderName: text(),
  expiryMonth: text(),
  expiryYear: text(),
  isExpired: flag(),
  defaultPayment: flag(),
}) {}
