import { PhoneNumberUtils } from './PhoneNumberUtils';

/** Where services keep a person's number: as a text, or as a record with its dialling code. */
const FIELDS = ['phonePrimary', 'phoneNumber', 'cellphone', 'phone'];

const isDiallingCode = (code: unknown): boolean => /^\+?\d+$/.test(String(code));

/** The number of a customer or an address. A dialling code of its own goes before the given one. */
export function readPhoneNumber(record: object, isdCode = ''): string {
  const phones = FIELDS.map((name) => (record as Record<string, unknown>)[name]).map((phone) => {
    if (typeof phone !== 'object') return String(phone ?? '');
    const { phoneNumber, countryCode, extension } = { ...phone } as Record<string, unknown>;
    // Some services write "KW" as the country's code, and the dialling code as an extension.
    const code = [countryCode, extension, isdCode].find(isDiallingCode);
    const number = String(phoneNumber ?? '');
    return code ? PhoneNumberUtils.addIsdCodeTo(number, String(code)) : number;
  });
  return phones.find(Boolean) ?? '';
}
