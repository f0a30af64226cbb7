/** Places to deliver to in every country, and the Saudi short national addresses that can be looked up. */
import type { CountryCode } from './concepts';
import { findArea } from './places';
import type { Text } from './types';

/**
 * An address as the rest of the sandbox reads it, with texts in both languages. Fields that a row
 * leaves out are empty strings, not undefined.
 */
interface SampleAddress {
  country: CountryCode;
  area: string;
  /** Building, floor and flat. */
  line1: Text;
  /** The street. */
  line2: Text;
  /** Block in Kuwait; empty elsewhere. */
  block: string;
  /** The country's own number for a place, if it has one: Makani, PACI, or the Saudi postal code. */
  landmark: Text;
  /**
   * Empty where the row gives none, as for DXB01 and DOH01.
   */
  postalCode: string;
  /** Saudi short national address; empty elsewhere. */
  shortCode: string;
}

/**
 * One address in short form. The values go by position, and the three optional ones stand last, so
 * a row that needs a block but has no short code must hold its place with an empty string, as
 * HAW01 does.
 */
type Row = [
  area: string,
  street: string,
  streetAr: string,
  building: string,
  buildingAr: string,
  landmark: string,
  landmarkAr: string,
  postalCode?: string,
  shortCode?: string,
  block?: string,
];

/**
 * Some values in a row belong together and have to change together. The Saudi rows repeat the
 * postal code as the landmark in both languages, and their short codes end in the building number:
 * RNMA3450 is building 3450. In the rows with a block, the postal code is the first five digits of
 * the landmark: 22015777 gives 22015.
 */
const rows: Row[] = [
  [
    'DXB01',
    'Al Marsa Street',
    'شارع المرسى',
    'Marina Crown, Flat 1204',
    'مارينا كراون، شقة 1204',
    '1204876531',
    '1204876531',
  ],
  [
    'DXB07',
    'Marasi Drive',
    'شارع مراسي',
    'Canal Tower, Office 507',
    'برج القناة، مكتب 507',
    '2648190733',
    '2648190733',
  ],
  [
    'AUH01',
    'Zayed The First Street',
    'شارع زايد الأول',
    'Building 18, Flat 32',
    'بناية 18، شقة 32',
    '4710325586',
    '4710325586',
  ],
  [
    'SHJ01',
    'Corniche Street',
    'شارع الكورنيش',
    'Lake View, Flat 806',
    'إطلالة البحيرة، شقة 806',
    '3001294567',
    '3001294567',
  ],
  [
    'RUH02',
    'Anas Ibn Malik Road',
    'طريق أنس بن مالك',
    'Building 3450, Villa 2',
    'مبنى 3450، فيلا 2',
    '13521',
    '13521',
    '13521',
    'RNMA3450',
  ],
  [
    'JED02',
    'Corniche Road',
    'طريق الكورنيش',
    'Building 1122, Flat 14',
    'مبنى 1122، شقة 14',
    '23415',
    '23415',
    '23415',
    'JSHA1122',
  ],
  [
    'DMM01',
    'Gulf Road',
    'طريق الخليج',
    'Building 7701, Flat 5',
    'مبنى 7701، شقة 5',
    '32413',
    '32413',
    '32413',
    'DSHB7701',
  ],
  [
    'HAW01',
    'Salem Al Mubarak Street',
    'شارع سالم المبارك',
    'Building 12, Flat 7',
    'مبنى 12، شقة 7',
    '22015777',
    '22015777',
    '22015',
    '',
    '4',
  ],
  [
    'ASM02',
    'Airport Road',
    'طريق المطار',
    'Tower 5, Office 12',
    'برج 5، مكتب 12',
    '70655312',
    '70655312',
    '70655',
    '',
    '3',
  ],
  [
    'AHM01',
    'Coastal Road',
    'الطريق الساحلي',
    'House 41',
    'منزل 41',
    '64010948',
    '64010948',
    '64010',
    '',
    '9',
  ],
  [
    'CAP01',
    'Road 2825',
    'طريق 2825',
    'Building 1411, Flat 21',
    'مبنى 1411، شقة 21',
    'Block 428',
    'مجمع 428',
    '428',
  ],
  [
    'MCT01',
    'Al Khuwair Street 33',
    'شارع الخوير 33',
    'Villa 1182',
    'فيلا 1182',
    'Behind the ministries',
    'خلف الوزارات',
    '133',
  ],
  [
    'DOH01',
    'Diplomatic Street',
    'الشارع الدبلوماسي',
    'Zone 63, Building 9, Flat 1702',
    'منطقة 63، مبنى 9، شقة 1702',
    'Near the waterfront park',
    'بالقرب من الحديقة البحرية',
  ],
  [
    'CAI01',
    'South 90th Street',
    'شارع التسعين الجنوبي',
    'Villa 77, First Floor',
    'فيلا 77، الطابق الأول',
    'Beside the university',
    'بجانب الجامعة',
    '11835',
  ],
  [
    'GIZ01',
    'Al Bostan Street',
    'شارع البستان',
    'Building 6, Flat 11',
    'عمارة 6، شقة 11',
    'District 9',
    'الحي التاسع',
    '12588',
  ],
  [
    'MAH01',
    'Linking Road',
    'طريق لينكينغ',
    'Sea Breeze, Flat 302',
    'سي بريز، شقة 302',
    'Near the railway station',
    'بالقرب من محطة القطار',
    '400050',
  ],
];

/**
 * Built once, when the module loads. The row names the street before the building, but the
 * building becomes `line1` and the street `line2`: HAW01 gets "Building 12, Flat 7" above "Salem
 * Al Mubarak Street", with block 4. An area that findArea doesn't know puts the address in 'ae'
 * without an error.
 */
const sampleAddresses: SampleAddress[] = rows.map(
  ([
    area,
    street,
    streetAr,
    building,
    buildingAr,
    landmark,
    landmarkAr,
    postalCode = '',
    shortCode = '',
    block = '',
  ]) => ({
    country: findArea(area)?.country ?? 'ae',
    area,
    line1: { en: building, ar: buildingAr },
    line2: { en: street, ar: streetAr },
    block,
    landmark: { en: landmark, ar: landmarkAr },
    postalCode,
    shortCode,
  }),
);

/**
 * Keeps the order of the rows, so the first row of a country is its first address. A country
 * without rows gives an empty list. The list is new with each call but the addresses in it are
 * shared, so a caller that changes one changes it for everybody.
 */
export const addressesIn = (country: CountryCode) =>
  sampleAddresses.filter((address) => address.country === country);

/** Short national addresses that fail, with the reason. The sample addresses have valid ones. */
export const refusedShortCodes = {
  NJRN9001: 'ksa.national.address.not.servicable',
  AAAA0000: 'ksa.national.address.invalid',
} as const;

/** Resolves, but to a region the shop does not know. */
export const shortCodeWithoutRegion = 'ZZZA1000';
