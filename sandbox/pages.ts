import { cardBank } from './pages/cardBank';
import { carrier } from './pages/carrier';
import { gateway } from './pages/gateway';
import { maps } from './pages/maps';
import { paymentPages } from './pages/paymentPages';
import { shop } from './pages/shop';
import type { Service } from './service';

/** Everything that the app shows in a web view, in the order of the panel. They stand at an origin of their own. */
export const pages: Service[] = [shop, maps, gateway, ...paymentPages, carrier, cardBank];
