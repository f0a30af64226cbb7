import { FormUtils } from '@/components/form/FormUtils';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { Address } from '@/models/Address';
import { readModel, writeModel } from '@/models/model';
import { areaNameOf, decodeSlashes, phoneText, regionNameOf } from './addressText';

/** Lines under the labels of the country's form. */
function fieldReaders(): [label: string, read: (address: Address) => string][] {
  const { city, state } = FormUtils.formLabel(ConfigHelper.getCountryCode());
  return [
    [city, regionNameOf],
    [state, areaNameOf],
    [ConfigHelper.getTitleForAddressLine1(), ({ addressLine1 }) => decodeSlashes(addressLine1)],
    [ConfigHelper.getTitleForAddressLine2(), ({ addressLine2 }) => decodeSlashes(addressLine2)],
    [I18nService.t('myAccount:mobileNumber'), phoneText],
  ];
}

/** Compares a saved address with the shop's suggestion, line by line. */
export const compareAddresses = (saved: Address, suggested: Address) =>
  fieldReaders().map(([label, read]) => {
    const [oldText, newText] = [read(saved), read(suggested).trim()];
    return { label, oldText, newText, isUnchanged: newText === '' || newText === oldText };
  });
export type AddressChange = ReturnType<typeof compareAddresses>[number];

const REPLACED_FIELDS = ['addressLine1', 'addressLine2', 'phoneNumber', 'latitude', 'longitude'] as const;
const PLACE = [
  'region',
  'area',
  'regionCode',
  'regionName',
  'regionAreaCode',
  'regionAreaName',
  'rmsStoreCode',
] as const;

/** The address after the shopper's answer. Fields that the suggestion lacks stay. */
export function applySuggestion(saved: Address, suggested: Address | undefined): Address {
  const json = writeModel(saved);
  const suggestedJson = suggested ? writeModel(suggested) : {};
  const replacedFields = [
    ...REPLACED_FIELDS.filter((name) => String(suggestedJson[name] ?? '').trim()),
    // Region and area are replaced together, so that old and new places never mix.
    ...(suggested?.regionAreaCode ? PLACE : []),
  ];
  return readModel(Address, {
    ...json,
    ...Object.fromEntries(replacedFields.map((name) => [name, suggestedJson[name]])),
    tempAddress: false,
    tempAddressPK: '',
  });
}
