import type { SectionRow } from '@/components/wrappers/SectionTable';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PlacedAd } from '@/features/content/ads/PlacedAd';
import { FeaturePictures } from '../components/FeaturePictures';
import { isOfferHidden } from './basketRules';
import type { PageFacts } from './pageFacts';
import { BuyWithConfidenceSection } from './sections/BuyWithConfidenceSection';
import { CheaperTogether } from './sections/CheaperTogether';
import { Choices } from './sections/Choices';
import { Delivery } from './sections/Delivery';
import { Look } from './sections/Look';
import { Promotions, SaleTimer, ShopMessage, Voucher } from './sections/Offers';
import { Overview } from './sections/Overview';
import { Packages } from './sections/Packages';
import { PriceFacts } from './sections/PriceFacts';
import { Reviews } from './sections/Reviews';
import { SellingPoints } from './sections/SellingPoints';
import { SimilarListingLinks } from './sections/SimilarListingLinks';
import { WaysToBuy } from './sections/WaysToBuy';

const featurePictures = ({ product }: PageFacts): string[] =>
  product.featureModule.flatMap(({ imageUrl }) => imageUrl || []);

/** A product's page from its choices on, in this order. */
export const pageSections: SectionRow<PageFacts>[] = [
  { name: 'sale timer', Section: SaleTimer },
  { name: 'voucher', Section: Voucher, isDue: ({ canBeBought }) => canBeBought },
  { name: 'promotions', Section: Promotions },
  { name: 'message', Section: ShopMessage },
  { name: 'choices', Section: Choices },
  {
    name: 'price facts',
    Section: PriceFacts,
    isDue: ({ canBeBought }) => canBeBought || !ConfigHelper.isNonSellableProductHideComponents(),
  },
  { name: 'package', Section: Packages, isDue: ({ page }) => page.look.package.parts.length > 0 },
  { name: 'delivery', Section: Delivery },
  { name: 'advertisement', Section: () => <PlacedAd page="pdp" place={1} /> },
  {
    name: 'ways to buy',
    Section: WaysToBuy,
    isDue: ({ canBeBought, isAvailable }) => canBeBought && isAvailable,
  },
  {
    name: 'confidence',
    Section: BuyWithConfidenceSection,
    isDue: ({ canBeBought, isAvailable, page }) => canBeBought && isAvailable && page.isTrustBadgeShown,
  },
  {
    name: 'selling points',
    Section: SellingPoints,
    isDue: ({ page, product }) => page.areSellingPointsShown && !isOfferHidden(product),
  },
  { name: 'overview', Section: Overview },
  {
    name: 'features',
    Section: (facts) => <FeaturePictures urls={featurePictures(facts)} />,
    isDue: (facts) => featurePictures(facts).length > 0,
  },
  { name: 'cheaper together', Section: CheaperTogether },
  { name: 'look', Section: Look },
  { name: 'reviews', Section: Reviews },
  { name: 'suggestions', Section: SimilarListingLinks },
];
