import { cardBank } from './pages/cardBank';
import { carrier } from './pages/carrier';
import { chat } from './pages/chat';
import { gateway } from './pages/gateway';
import { maps } from './pages/maps';
import { paymentPages } from './pages/paymentPages';
import { shop } from './pages/shop';
import { survey } from './pages/survey';
import { waitingRoom } from './pages/waitingRoom';
import type { Service } from './service';

/** Pages that the app shows in a web view, in the panel's order. They have their own origin. */
export const pages: Service[] = [
  shop,
  maps,
  gateway,
  ...paymentPages,
  carrier,
  cardBank,
  chat,
  survey,
  waitingRoom,
];
