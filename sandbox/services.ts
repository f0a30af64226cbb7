import type { Service } from './service';
import { algolia } from './services/algolia';
import { bloomreach } from './services/bloomreach';
import { broadleaf } from './services/broadleaf';
import { collectionPoints } from './services/collectionPoints';
import { commerce } from './services/commerce';
import { content } from './services/content';
import { events } from './services/events';
import { geocoding } from './services/geocoding';
import { identity } from './services/identity';
import { images } from './services/images';
import { kits } from './services/kits';
import { liveStock } from './services/liveStock';
import { maps } from './services/maps';
import { monetate } from './services/monetate';
import { performanceLog } from './services/performanceLog';
import { phone } from './services/phone';
import { recaptcha } from './services/recaptcha';
import { richContent } from './services/richContent';
import { social } from './services/social';
import { strands } from './services/strands';
import { updates } from './services/updates';
import { video } from './services/video';
import { vue } from './services/vue';

/** Every outside service that the app talks to, in the order in which the panel shows them. */
export const services: Service[] = [
  commerce,
  broadleaf,
  content,
  images,
  video,
  algolia,
  monetate,
  strands,
  vue,
  bloomreach,
  social,
  recaptcha,
  geocoding,
  maps,
  collectionPoints,
  richContent,
  liveStock,
  phone,
  kits,
  identity,
  updates,
  performanceLog,
  events,
];
