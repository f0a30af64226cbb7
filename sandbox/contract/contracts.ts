import { broadleafBasket } from './broadleafBasket';
import { broadleafCatalogue } from './broadleafCatalogue';
import { broadleafOrders } from './broadleafOrders';
import { broadleafShopper } from './broadleafShopper';
import type { Contract } from './Contract';
import { cardGateways } from './cardGateways';
import { content, richContent } from './content';
import { gateway } from './gateway';
import { collectionpoints, geocoding, identity, liveStock, performanceLog } from './helpers';
import { hybrisBasket } from './hybrisBasket';
import { hybrisCatalogue } from './hybrisCatalogue';
import { hybrisOrders } from './hybrisOrders';
import { hybrisShopper } from './hybrisShopper';
import { monetate, strands, vue } from './personalisation';
import { algolia, bloomreach } from './search';

/** In the order of the page: first what the app needs first. */
export const contracts: Contract[] = [
  gateway,
  hybrisShopper,
  hybrisCatalogue,
  hybrisBasket,
  hybrisOrders,
  broadleafShopper,
  broadleafCatalogue,
  broadleafBasket,
  broadleafOrders,
  cardGateways,
  content,
  algolia,
  bloomreach,
  liveStock,
  geocoding,
  collectionpoints,
  monetate,
  strands,
  vue,
  richContent,
  performanceLog,
  identity,
];

/** The chapter that describes a record. */
export const homeOf = (record: string, chapter: Contract): Contract => {
  const chapters = contracts.filter((one) => one.records?.[record]);
  return (
    chapters.find((one) => one === chapter) ??
    chapters.find((one) => one.service === chapter.service) ??
    chapters[0]
  );
};
