import { readModel } from '@/models/model';
import { PaymentCard } from '@/models/PaymentCard';
import type { PayingCard } from '../../checkout/Checkout';

export const readCard = (json: object): PayingCard => {
  const card = readModel(PaymentCard, json);
  return {
    id: card.id,
    holder: card.accountHolderName,
    number: card.cardNumber,
    bin: card.cardBinNumber,
    network: card.cardProviderName === 'omannet' ? 'omannet' : (card.cardType?.code ?? ''),
    month: card.expiryMonth,
    year: card.expiryYear,
    isExpired: card.isExpired,
    isDefault: card.defaultPayment,
  };
};
