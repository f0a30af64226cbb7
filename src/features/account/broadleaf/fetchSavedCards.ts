import { flagOf } from '@/utils/flagOf';
import { readEach } from '@/utils/readEach';
import { cardChanges } from '../services/cardChanges';
import { BLCustomerRepository } from './BLCustomerRepository';

interface PaymentAccount {
  id?: string;
  type?: string;
  version?: number;
  defaultForOwner?: boolean;
  displayAttributes?: {
    card_holder_name?: string;
    maskedAccountNumber?: string;
    expMonth?: number | string;
    expYear?: number | string;
    toviUserId?: string;
  };
}

const cardOf = ({ id, type, version, defaultForOwner, displayAttributes: card = {} }: PaymentAccount) => ({
  id: id ?? '',
  type: type ?? '',
  holder: card.card_holder_name ?? '',
  number: card.maskedAccountNumber ?? '',
  month: String(card.expMonth ?? ''),
  year: String(card.expYear ?? ''),
  isDefault: flagOf(defaultForOwner) === true,
  version,
  toviUserId: card.toviUserId,
});

/** The cards that the customer service keeps for a shopper. */
export async function fetchSavedCards(customerId: string): Promise<ReturnType<typeof cardOf>[]> {
  const cards = await BLCustomerRepository.getCustomerSavedCards(customerId);
  return readEach(cardChanges.applyTo(cards), cardOf);
}
