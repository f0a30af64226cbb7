import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { readName } from '@/utils/readName';
import { readPhoneNumber } from '@/utils/readPhoneNumber';
import { splitName } from '@/utils/splitName';

/** The recipient of an order. Only the engagement services get it. */
export interface Buyer {
  email: string;
  phone: string;
  firstName: string;
  lastName: string;
  name: string;
  address: string;
  city: string;
  postalCode: string;
}

interface Receiver {
  email?: string;
  emailAddress?: string;
  formattedAddress?: string;
  addressLine1?: string;
  addressLine2?: string;
  line1?: string;
  line2?: string;
  city?: string;
  region?: { name?: string };
  area?: { name?: string };
  postalCode?: string;
}

/** The fields in which baskets and orders of either back end name the recipient. */
export interface BuyerRecord {
  emailId?: string;
  deliveryAddress?: object | null;
  fulfillmentGroups?: readonly { address?: object }[];
}

export function buyerOf({
  emailId,
  deliveryAddress,
  fulfillmentGroups = [],
}: BuyerRecord): Buyer | undefined {
  const receivers: Receiver[] = [deliveryAddress, ...fulfillmentGroups.map(({ address }) => address)].map(
    (address) => address ?? {},
  );
  const emailOf = ({ emailAddress, email }: Receiver) => emailAddress || email || '';
  const to = receivers.find((receiver) => emailOf(receiver) || readPhoneNumber(receiver)) ?? {};
  const email = emailId || emailOf(to);
  const phone = PhoneNumberUtils.digitsWithIsdCode(readPhoneNumber(to));
  if (!email && !phone) return undefined;
  const { fullName } = readName(to);
  const { region, area, postalCode = '' } = to;
  const city = to.city || region?.name || '';
  const lines = [to.addressLine1 || to.line1, to.addressLine2 || to.line2, area?.name, city];
  return {
    email,
    phone,
    // Addresses have the whole name in one field.
    ...splitName(fullName),
    name: fullName,
    address: to.formattedAddress || lines.filter(Boolean).join(', '),
    city,
    postalCode,
  };
}
