import type { Service } from './service';
import { broadleaf } from './services/broadleaf';
import { commerce } from './services/commerce';
import { events } from './services/events';
import { geocoding } from './services/geocoding';
import { textGeneration } from './services/textGeneration';

/** Every outside service that the app talks to, in the order in which the panel shows them. */
export const services: Service[] = [commerce, broadleaf, geocoding, textGeneration, events];
