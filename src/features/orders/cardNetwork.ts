import { ConfigHelper } from '@/config/ConfigHelper';
import { type CardNetwork, cardNumber } from '@/utils/cardNumber';

/** Saudi debit cards are recognised by their issuers, in Saudi Arabia only. */
export const cardNetwork = (number: string): CardNetwork | undefined =>
  cardNumber.networkOf(number, ConfigHelper.getCountryCode() === 'sa' ? ConfigHelper.getMadaCardBins() : []);
