import type { SectionRow } from '@/components/wrappers/SectionTable';
import { ConfigHelper } from '@/config/ConfigHelper';
import * as Ads from './AdSections';
import type { BodyFacts, HeadFacts } from './BodyFacts';
import * as Choices from './ChoiceSections';
import * as Delivery from './DeliverySections';
import * as Head from './HeadSections';
import * as Offers from './OfferSections';
import * as Others from './OtherSections';
import { isPackage, Package } from './Package';
import { PDPBottomMenu } from './PDPBottomMenu';
import { ProductOverview, Vendor } from './ProductOverview';
import * as Usps from './UspSections';
import { WarrantyCareOptions } from './WarrantyCareOptions';

/** Layout of the page: its head, which is drawn at once, and the parts that need the product. */
export interface Body {
  head: SectionRow<HeadFacts>[];
  rest: SectionRow<BodyFacts>[];
}

type Row = SectionRow<BodyFacts>;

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
  { name: 'colours', Section: Choices.Colours },
  { name: 'sizes', Section: Choices.Sizes },
  { name: 'left', isDue: Choices.isCounted, Section: Choices.Left },
  { name: 'sentFromStore', isDue: ({ page }) => page.fast.areAll, Section: Choices.SentFromStore },
  {
    name: 'regularSizes',
    isDue: ({ page }) => page.otherSizes.hasRegularSizes,
    Section: Choices.RegularSizes,
  },
  { name: 'sizesElsewhere', isDue: Choices.hasSizeProducts, Section: Choices.OtherSizes },
  {
    name: 'quantity',
    isDue: (facts) => ConfigHelper.getQuantitySelector() && facts.page.left !== 0 && !isPackage(facts),
    Section: Choices.Quantity,
  },
  { name: 'package', isDue: isPackage, Section: Package },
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
  isDue: ({ page }: BodyFacts) => page.left !== 0,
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
    Section: ProductOverview,
  },
  { name: 'vendor', isDue: ({ sheet }) => Boolean(sheet.vendorName), Section: Vendor },
  { name: 'cotton', isDue: Usps.isPureCotton, Section: Usps.CottonLabel },
];
const menu: Row = { name: 'menu', isDue: isElectronics, Section: PDPBottomMenu };
const sellingPoints: Row = { name: 'sellingPoints', isDue: Ads.isOrdinary, Section: Usps.SellingPoints };

const lookPiece = { name: 'lookPiece', Section: Choices.LookPiece };
const suggestions = { name: 'suggestions', isDue: Others.canSuggest, Section: Others.Suggestions };
const look = { name: 'look', isDue: Others.hasLook, Section: Others.Look };

/** Newer designs show the price below the advantages for members. */
const revampedBody: Body = {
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

const classicBody: Body = {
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
export const bodyOfShop = (): Body => (ConfigHelper.isPDPRevampEnabled() ? revampedBody : classicBody);
