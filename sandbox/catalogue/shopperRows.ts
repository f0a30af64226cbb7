import type { CountryCode } from './concepts';
import type { Loyalty, SavedCard, Shopper, ShopperAddress, Wallet } from './shoppers';
import type { Language } from './types';

export interface ShopperRow {
  person: [firstName: string, lastName: string];
  country?: CountryCode;
  language?: Language;
  signIn?: Shopper['signIn'];
  mobile?: Partial<Shopper['mobile']>;
  account?: Partial<Shopper['account']>;
  groups?: Shopper['groups'];
  loyalty?: Partial<Loyalty>;
  wallet?: Partial<Wallet>;
  cards?: Partial<SavedCard>[];
  /** One entry for each address, with the differences from the country's sample. */
  addresses?: Partial<ShopperAddress>[];
  favourites?: number;
  lists?: Shopper['lists'];
  consent?: boolean;
}

const list = (name: string, size: number, shared = false) => ({ name, size, shared });
const state = (
  value: Loyalty['state'],
  lookup: Loyalty['lookup'] = 'UNLINKED_ACCOUNT',
): Partial<Loyalty> => ({ state: value, lookup, points: 0 });

/** The wallet of shoppers without a membership: only members can use one. */
const noWallet: Partial<Wallet> = { state: 'inactive', refunds: 0, promotional: 0 };

export const shopperRows = {
  guest: {
    person: ['', ''],
    signIn: 'guest',
    addresses: [],
    cards: [],
    favourites: 0,
    loyalty: state('UNLINKED', 'NO_ACCOUNT'),
    wallet: { state: 'none' },
  },
  layla: {
    person: ['Layla', 'Haddad'],
    addresses: [{ isDefault: false }, { isDefault: true }, {}],
    lists: [list('Summer', 4), list('Gifts', 2, true), list('Later', 0)],
    favourites: 8,
  },
  newcomer: {
    person: ['Omar', 'Nasser'],
    addresses: [],
    cards: [],
    favourites: 0,
    loyalty: state('UNLINKED', 'NO_ACCOUNT'),
    wallet: noWallet,
    consent: false,
  },
  /** Has ordered for years, in every possible way. */
  regular: { person: ['Samer', 'Azar'] },
  vip: {
    person: ['Dana', 'Khoury'],
    groups: ['VIP'],
    loyalty: { tier: 'PLATINUM', points: 24_800, activity: 'Maintain' },
    wallet: { refunds: 900, promotional: 350.5 },
  },
  employee: { person: ['Faisal', 'Rahman'], groups: ['EMPLOYEE'] },
  crestle: { person: ['Mona', 'Aziz'], groups: ['CRESTLE'] },

  // Sign-in and account
  facebook: { person: ['Karim', 'Saleh'], signIn: 'facebook' },
  apple: { person: ['Noor', 'Fahmy'], signIn: 'apple' },
  unverifiedEmail: { person: ['Tariq', 'Mansour'], account: { emailVerified: false } },
  newPhone: { person: ['Sara', 'Mahdi'], account: { deviceVerified: false } },
  profileFails: { person: ['Ines', 'Barakat'], account: { profileFails: true } },
  /** An order is still on its way. */
  deletionBlocked: { person: ['Hadi', 'Salem'] },
  deletionRunning: { person: ['Rana', 'Zaki'], account: { isBeingDeleted: true } },
  noMobile: { person: ['Sami', 'Darwish'], mobile: { number: '', verified: false } },
  unverifiedMobile: { person: ['Huda', 'Jaber'], mobile: { verified: false } },
  /** Contains its country's dialling code inside the number itself. */
  trickyMobile: { person: ['Adel', 'Hamdan'], mobile: { number: '509712345', withDialling: false } },
  sharedMobile: { person: ['Lina', 'Qasim'], mobile: { usedByAnother: true, verified: false } },

  // Countries
  saudi: {
    person: ['نورة', 'العتيبي'],
    country: 'sa',
    language: 'ar',
    addresses: [{ suggestion: { line1: 'مبنى 3450، الوحدة 2، فيلا 2' } }, {}],
    cards: [{ network: 'mada', bin: '588845' }],
  },
  kuwaiti: {
    person: ['فهد', 'المطيري'],
    country: 'kw',
    language: 'ar',
    wallet: { refunds: 1.255, promotional: 0 },
  },
  bahraini: { person: ['Mariam', 'Al Khalifa'], country: 'bh' },
  omani: { person: ['Salim', 'Al Balushi'], country: 'om', cards: [{ network: 'omannet', bin: '473811' }] },
  qatari: { person: ['Jassim', 'Al Kuwari'], country: 'qa' },
  egyptian: { person: ['ياسمين', 'فؤاد'], country: 'eg', language: 'ar' },
  indian: { person: ['Ananya', 'Mehta'], country: 'in' },

  // Addresses, favourites and lists
  withoutAddress: { person: ['Ziad', 'Farah'], addresses: [] },
  incompleteAddress: {
    person: ['Maha', 'Sabri'],
    addresses: [{ area: '', region: '', latitude: 0, longitude: 0, storeCode: '', postalCode: '' }],
  },
  /** Lives where no store delivers. */
  outOfReach: { person: ['Bilal', 'Odeh'], addresses: [{ area: 'DXB09' }] },
  collector: {
    person: ['Aisha', 'Rashid'],
    favourites: 45,
    lists: Array.from({ length: 25 }, (_, i) => list(`List ${i + 1}`, i === 0 ? 500 : i % 4)),
  },
  oneList: { person: ['Hassan', 'Idris'], favourites: 1, lists: [list('Home', 3)] },

  // Loyalty: tiers, then every state of linking
  member: {
    person: ['Yara', 'Nabil'],
    loyalty: { tier: 'MEMBER', points: 40, purchasesMade: 0, purchasesLeft: 2, activity: 'Upgrade' },
  },
  silver: {
    person: ['Rami', 'Sweid'],
    loyalty: { tier: 'SILVER', points: 3100, purchasesLeft: 1, activity: 'Upgrade' },
  },
  /** Has reached a new tier, but hasn't seen its greeting yet. */
  promoted: {
    person: ['Reem', 'Haddad'],
    loyalty: { tier: 'SILVER', points: 1500, purchasesLeft: 2, activity: 'Upgrade', onboardingDue: true },
  },
  gold: {
    person: ['Salma', 'Habib'],
    loyalty: { tier: 'GOLD', points: 8600, activity: 'Maintain', purchasesLeft: 0 },
  },
  platinum: {
    person: ['Walid', 'Nasr'],
    loyalty: { tier: 'PLATINUM', points: 19_400, activity: 'Downgrade', purchasesLeft: 3 },
  },
  cardHolder: { person: ['Ghada', 'Murad'], loyalty: { tier: 'GOLD', coBrandCard: true, points: 5200 } },
  withoutBenefits: { person: ['Nizar', 'Halabi'], loyalty: { tierBenefits: false } },
  /** Money waits for the membership to be linked. */
  unlinked: {
    person: ['Joud', 'Amin'],
    loyalty: state('UNLINKED'),
    wallet: { state: 'inactive', credit: 45 },
  },
  linkedElsewhere: { person: ['Firas', 'Kanaan'], loyalty: state('UNLINKED', 'LINKED_ACCOUNT') },
  withoutMembership: {
    person: ['Reem', 'Shaheen'],
    loyalty: state('UNLINKED', 'NO_ACCOUNT'),
    wallet: noWallet,
  },
  justLinked: { person: ['Anas', 'Badr'], loyalty: { state: 'JUST_LINKED' } },
  authorising: {
    person: ['Dina', 'Lutfi'],
    loyalty: { ...state('AUTHORIZATION_PENDING'), verifyBy: 'EMAIL' },
  },
  verifying: { person: ['Malek', 'Issa'], loyalty: state('VERIFICATION_PENDING') },
  verified: { person: ['Hala', 'Mourad'], loyalty: state('VERIFICATION_COMPLETED') },
  cardLocked: { person: ['Nader', 'Fares'], loyalty: state('LOCKED_CARD_ENTRY') },
  verificationLocked: { person: ['Abeer', 'Tamim'], loyalty: state('LOCKED_CARD_VERIFICATION') },
  inactive: { person: ['Sufyan', 'Raad'], loyalty: state('INACTIVE') },
  blocked: { person: ['Manal', 'Ghanem'], loyalty: state('BLOCKED') },
  beingCreated: { person: ['Khaled', 'Attar'], loyalty: state('ACCOUNT_CREATION_IN_PROGRESS', 'NO_ACCOUNT') },

  // Money
  withoutWallet: { person: ['Samar', 'Hilal'], wallet: { state: 'none', refunds: 0, promotional: 0 } },
  /** Has credit at the shop, but no wallet for it. */
  credited: {
    person: ['Ward', 'Issa'],
    country: 'ae',
    wallet: { state: 'none', refunds: 45, promotional: 0 },
  },
  emptyWallet: { person: ['Jad', 'Aoun'], wallet: { refunds: 0, promotional: 0 } },
  fullWallet: {
    person: ['Rania', 'Shami'],
    wallet: {
      refunds: 1000,
      promotional: 250.5,
      expiring: 12.5,
      pendingCashback: 15,
      brandCredits: { zento: 120, dovrin: 75, tillo: 30 },
    },
  },
  withoutCard: { person: ['Basel', 'Omari'], cards: [] },
  threeCards: {
    person: ['Heba', 'Sorour'],
    cards: [
      { isDefault: false },
      { network: 'amex', bin: '378282', isDefault: false },
      { network: 'mastercard', bin: '555555', isDefault: true },
    ],
  },
  firstCardExpired: {
    person: ['Munir', 'Diab'],
    cards: [{ expiresInMonths: -2 }, { network: 'mastercard', bin: '555555' }],
  },
  allCardsExpired: { person: ['Suha', 'Qadri'], cards: [{ expiresInMonths: -14 }, { expiresInMonths: -1 }] },
} satisfies Record<string, ShopperRow>;
