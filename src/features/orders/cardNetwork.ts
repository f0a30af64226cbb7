import { ConfigHelper } from '@/config/ConfigHelper';
import { type CardNetwork, cardNumber } from '@/utils/cardNumber';

/** Saudi debit cards are told by their issuers, and only there. */
export const cardNetwork = (number: string): CardNetwork | undefined =>
  cardNumber.networkOf(number, ConfigHelper.getCountryCode() === 'sa' ? ConfigHelper.getMadaCardBins() : []);
