import * as account from './constants/account';
import * as catalogue from './constants/catalogue';
import * as deleteAccount from './constants/deleteAccount';
import * as ga4Events from './constants/ga4Events';
import * as gaActions from './constants/gaActions';
import * as gaCustomDimensions from './constants/gaCustomDimensions';
import * as gaEvents from './constants/gaEvents';
import * as gaLabel from './constants/gaLabel';
import * as orders from './constants/orders';
import * as recommendations from './constants/recommendations';
import * as screens from './constants/screens';

export * from './constants/account';
export * from './constants/catalogue';
export * from './constants/deleteAccount';
export * from './constants/ga4Events';
export * from './constants/gaActions';
export * from './constants/gaCustomDimensions';
export * from './constants/gaEvents';
export * from './constants/gaLabel';
export * from './constants/orders';
export * from './constants/recommendations';
export * from './constants/screens';

/** The app's constant tables, imported by name. Bundlers drop unused ones. */
export default /* @__PURE__ */ (() => ({
  ...account,
  ...catalogue,
  ...deleteAccount,
  ...ga4Events,
  ...gaActions,
  ...gaCustomDimensions,
  ...gaEvents,
  ...gaLabel,
  ...orders,
  ...recommendations,
  ...screens,
}))();
