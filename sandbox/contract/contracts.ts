import { broadleafBasket } from './broadleafBasket';
import { broadleafCatalogue } from './broadleafCatalogue';
import { broadleafOrders } from './broadleafOrders';
import { broadleafShopper } from './broadleafShopper';
import { content, images, richContent, video } from './content';
import { gateway } from './gateway';
import {
  collectionpoints,
  events,
  geocoding,
  identity,
  liveStock,
  maps,
  recaptcha,
  social,
  textGeneration,
  updates,
} from './helpers';
import { hybrisBasket } from './hybrisBasket';
import { hybrisCatalogue } from './hybrisCatalogue';
import { hybrisOrders } from './hybrisOrders';
import { hybrisShopper } from './hybrisShopper';
import { monetate, strands, vue } from './personalisation';
import { algolia, bloomreach } from './search';

/** In the order of the page. */
export const contracts = [
  hybrisShopper,
  hybrisCatalogue,
  hybrisOrders,
  hybrisBasket,
  gateway,
  broadleafShopper,
  broadleafCatalogue,
  broadleafOrders,
  broadleafBasket,
  content,
  images,
  video,
  richContent,
  algolia,
  bloomreach,
  monetate,
  strands,
  vue,
  social,
  recaptcha,
  geocoding,
  maps,
  collectionpoints,
  textGeneration,
  liveStock,
  identity,
  updates,
  events,
];
