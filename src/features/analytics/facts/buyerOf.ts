import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';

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
  phoneNumber?: string;
  cellphone?: string;
  phonePrimary?: { phoneNumber?: string };
  firstName?: string;
  lastName?: string;
  fullName?: string;
  formattedAddress?: string;
  addressLine1?: string;
  addressLine2?: string;
  line1?: string;
  line2?: string;
  city?: string;
  town?: string;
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
  const phoneOf = ({ phoneNumber, cellphone, phonePrimary }: Receiver) =>
    phoneNumber || cellphone || phonePrimary?.phoneNumber || '';
  const to = receivers.find((receiver) => emailOf(receiver) || phoneOf(receiver)) ?? {};
  const email = emailId || emailOf(to);
  const phone = PhoneNumberUtils.digitsWithIsdCode(phoneOf(to));
  if (!email && !phone) return undefined;
  const { firstName = '', lastName = '', fullName, city, town, area, postalCode = '' } = to;
  const lines = [to.addressLine1 || to.line1, to.addressLine2 || to.line2, city || town || area?.name];
  return {
    email,
    phone,
    firstName: firstName || fullName || '',
    lastName,
    name: fullName || `${firstName} ${lastName}`.trim(),
    address: to.formattedAddress || lines.filter(Boolean).join(', '),
    city: city || town || area?.name || '',
    postalCode,
  };
}
