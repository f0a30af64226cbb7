import type { SectionRow } from '@/components/wrappers/SectionTable';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { HeadingFacts, PageFacts } from './pageFacts';
import * as Ads from './sections/AdAt';
import { BottomMenu } from './sections/BottomMenu';
import * as Choices from './sections/Choices';
import * as Delivery from './sections/Delivery';
import * as Head from './sections/Heading';
import * as Offers from './sections/Offers';
import * as Others from './sections/OtherSections';
import { Overview, Vendor } from './sections/Overview';
import { isPackage, Packages } from './sections/Packages';
import * as Usps from './sections/SellingPoints';
import { WarrantyCareOptions } from './sections/WarrantyCareOptions';

/** Layout of the page: its head, which is drawn at once, and the parts that need the product. */
export interface PageSections {
  head: SectionRow<HeadingFacts>[];
  rest: SectionRow<PageFacts>[];
}

type Row = SectionRow<PageFacts>;

const isElectronics = (): boolean => ConfigHelper.isConceptVoltari();
const isDeliveryFirst = (): boolean => ConfigHelper.fetchPDPBehaviour().swapDeliveryPromotion === true;

const title = { name: 'title', Section: Head.Title };
const price = { name: 'price', Section: Head.Price };
const memberPrice = { name: 'memberPrice', isDue: ConfigHelper.getCrestleFlag, Section: Head.MemberPrice };
const earnings = { name: 'earnings', Section: Head.Earnings };
const cashback = { name: 'cashback', isDue: Offers.hasCashback, Section: Offers.Cashback };
const badges = { name: 'badges', isDue: Head.hasBadges, Section: Head.Badges };
const proof = { name: 'proof', Section: Head.Proof };

const choices: Row[] = [
  { name: 'colours', Section: Choices.ColourChoice },
  { name: 'sizes', Section: Choices.SizeChoice },
  { name: 'left', isDue: Choices.isCounted, Section: Choices.Left },
  { name: 'sentFromStore', isDue: ({ page }) => page.fast.areAll, Section: Choices.SentFromStore },
  {
    name: 'regularSizes',
    isDue: ({ page }) => page.otherSizes.hasRegularSizes,
    Section: Choices.RegularSizes,
  },
  { name: 'sizesElsewhere', isDue: Choices.hasSizeProducts, Section: Choices.OtherSizeChoice },
  {
    name: 'quantity',
    isDue: (facts) => ConfigHelper.getQuantitySelector() && facts.page.left !== 0 && !isPackage(facts),
    Section: Choices.Quantity,
  },
  { name: 'package', isDue: isPackage, Section: Packages },
  { name: 'recipient', isDue: Choices.isGiftCard, Section: Choices.Recipient },
  { name: 'city', isDue: ({ page }) => page.isLarge, Section: Delivery.City },
  { name: 'covers', isDue: ({ page }) => page.covers.isOffered, Section: WarrantyCareOptions },
  { name: 'gift', isDue: Offers.hasGift, Section: Offers.Gift },
];

const tierVoucher: Row = { name: 'tierVoucher', Section: Offers.TierVoucher };
const engineOffer: Row = {
  name: 'engineOffer',
  isDue: () => ConfigHelper.getMonetateConfig().isOfferStripEnabled,
  Section: Offers.EngineOffer,
};
const promotion = { name: 'promotion', isDue: Offers.hasOffer, Section: Offers.Promotion };
/** Sold-out products have no delivery. */
const delivery = {
  name: 'delivery',
  isDue: ({ page }: PageFacts) => page.left !== 0,
  Section: Delivery.Delivery,
};
const bankCard: Row = {
  name: 'bankCard',
  isDue: (facts) => ConfigHelper.isNordanCobrandCardEnabled() && Ads.isOrdinary(facts),
  Section: Ads.BankCard,
};
const findInStore = { name: 'findInStore', isDue: Delivery.isInStores, Section: Delivery.FindInStore };
/** Cards for friends and memberships are paid at once. */
const bankPlans: Row = { name: 'bankPlans', isDue: Delivery.isParcel, Section: Offers.BankPlans };

const reviews = (isDue: Row['isDue']): Row => ({ name: 'reviews', isDue, Section: Others.Reviews });

/** Texts about the product. Electronics have them in a menu. */
const information: Row[] = [
  {
    name: 'overview',
    isDue: () => !isElectronics(),
    Section: Overview,
  },
  { name: 'vendor', isDue: ({ sheet }) => Boolean(sheet.vendorName), Section: Vendor },
  { name: 'cotton', isDue: Usps.isPureCotton, Section: Usps.CottonLabel },
];
const menu: Row = { name: 'menu', isDue: isElectronics, Section: BottomMenu };
const sellingPoints: Row = { name: 'sellingPoints', isDue: Ads.isOrdinary, Section: Usps.SellingPoints };

const lookPiece = { name: 'lookPiece', Section: Choices.LookPiece };
const suggestions = { name: 'suggestions', isDue: Others.canSuggest, Section: Others.Suggestions };
const look = { name: 'look', isDue: Others.hasLook, Section: Others.Look };

/** Newer designs show the price below the advantages for members. */
const revampedSections: PageSections = {
  head: [
    badges,
    title,
    { ...price, isDue: ({ isRevampedLook }) => !isRevampedLook },
    memberPrice,
    earnings,
    cashback,
    { ...price, name: 'priceBelow', isDue: ({ isRevampedLook }) => isRevampedLook },
    proof,
  ],
  rest: [
    Ads.aboveChoices,
    ...choices,
    { ...delivery, name: 'deliveryFirst', isDue: (facts) => isDeliveryFirst() && delivery.isDue(facts) },
    tierVoucher,
    engineOffer,
    promotion,
    { ...delivery, isDue: (facts) => !isDeliveryFirst() && delivery.isDue(facts) },
    bankCard,
    findInStore,
    bankPlans,
    Ads.aboveDescription,
    ...information,
    reviews(Others.isReviewed),
    menu,
    sellingPoints,
    Ads.aboveSuggestions,
    suggestions,
    look,
    lookPiece,
    Ads.aboveViewed,
  ],
};

const classicSections: PageSections = {
  head: [badges, title, memberPrice, price, proof, earnings, cashback],
  rest: [
    { name: 'line', Section: Delivery.Line },
    Ads.aboveChoices,
    ...choices,
    delivery,
    findInStore,
    bankPlans,
    tierVoucher,
    engineOffer,
    promotion,
    Ads.aboveDescription,
    bankCard,
    ...information,
    reviews((facts) => !isElectronics() || Others.isReviewed(facts)),
    menu,
    sellingPoints,
    Ads.aboveSuggestions,
    suggestions,
    look,
    lookPiece,
    Ads.aboveViewed,
  ],
};

/** The shop's own settings decide. */
export const pageSections = (): PageSections =>
  ConfigHelper.isPDPRevampEnabled() ? revampedSections : classicSections;
