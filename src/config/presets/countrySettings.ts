import type { Configuration } from '../configuration';
import type { CountryCode } from '../countries';
import { shopPage } from './services';

interface Place {
  /** The main city: where maps open. */
  latitude: string;
  longitude: string;
  area: string;
  phone: string;
  customerCare: string;
  settings?: Configuration;
}

/** In strong currencies, price bands can be one unit wide. */
const strongCurrency: Configuration = { brPriceMinStepCount: 1 };

const PLACES: Record<CountryCode, Place> = {
  ae: {
    latitude: '25.2048493',
    longitude: '55.2707828',
    area: 'DXB01',
    phone: '50 123 4567',
    customerCare: '+97148000000',
    settings: {
      addressCityPlaceHolderName: 'emirate',
      isVatTerritoryEnabled: true,
      isNordanCobrandCardEnabled: true,
    },
  },
  sa: {
    latitude: '24.7135517',
    longitude: '46.6752957',
    area: 'RUH01',
    phone: '50 123 4567',
    customerCare: '+966800000000',
    settings: {
      isVatTerritoryEnabled: true,
      isPostalCodeRequired: true,
      isSNAFieldsEnabled: true,
      shortNationalAddressLearnMoreLink: shopPage('sa', '/short-national-address'),
      showPdplConfigConsentPopup: true,
      madaCardBins: ['440647', '440795', '446404', '588845', '968201', '968208'],
    },
  },
  kw: {
    latitude: '29.3759400',
    longitude: '47.9773900',
    area: 'HAW01',
    phone: '5012 3456',
    customerCare: '+9651800000',
    settings: {
      isEnabledKuwaitBlocks: true,
      isApplePayViaKnetEnabled: true,
      isNordanCobrandCardEnabled: true,
      ...strongCurrency,
    },
  },
  bh: {
    latitude: '26.2285161',
    longitude: '50.5860497',
    area: 'CAP01',
    phone: '3612 3456',
    customerCare: '+97380000000',
    settings: { isVatTerritoryEnabled: true, ...strongCurrency },
  },
  qa: {
    latitude: '25.2854473',
    longitude: '51.5310398',
    area: 'DOH01',
    phone: '3312 3456',
    customerCare: '+9748000000',
  },
  om: {
    latitude: '23.5880307',
    longitude: '58.3828717',
    area: 'MCT01',
    phone: '9212 3456',
    customerCare: '+96880000000',
    settings: { isVatTerritoryEnabled: true, isOmanNetCreditCardEnabled: true, ...strongCurrency },
  },
  eg: {
    latitude: '30.0444196',
    longitude: '31.2357116',
    area: 'CAI01',
    phone: '10 1234 5678',
    customerCare: '+2016000',
    settings: { isVatTerritoryEnabled: true, isFodelEnabled: false, giftCardNumberLength: 16 },
  },
  in: {
    latitude: '12.9715987',
    longitude: '77.5945627',
    area: 'KAR01',
    phone: '98765 43210',
    customerCare: '+918000000000',
    settings: {
      isFodelEnabled: false,
      isPostalCodeRequired: true,
      giftCardNumberLength: 16,
    },
  },
};

export function countrySettings(country: CountryCode): Configuration {
  const place = PLACES[country];
  return {
    isVatTerritoryEnabled: false,
    phoneNumberPlaceHolder: place.phone,
    defaultLatitude: place.latitude,
    defaultLongitude: place.longitude,
    defaultDeliveryEstimateAreaCode: place.area,
    addressCityPlaceHolderName: 'city',
    addressLine1: {
      title: { en: 'Building and apartment', ar: 'المبنى والشقة' },
      placeHolder: { en: 'Building name, floor and apartment', ar: 'اسم المبنى والطابق والشقة' },
    },
    addressLine2: {
      title: { en: 'Street', ar: 'الشارع' },
      placeHolder: { en: 'Street name or number', ar: 'اسم الشارع أو رقمه' },
    },
    customerCarePhoneNumber: place.customerCare,
    whatsAppLink: `https://chat.varnelgroup.example/${place.customerCare.slice(1)}`,
    ...place.settings,
  };
}
