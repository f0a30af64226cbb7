import { noSwipeBack, type RouteTable } from './routeTable';

/** Hides the tabs while an order may be placed. */
const paying = { hidesTabs: true, options: noSwipeBack };

/** The checkout. Every tab's stack has it, so that it stays in the tab in which it was started. */
export const checkoutRoutes = {
  shipping: { shows: 'ShippingScreen', options: noSwipeBack },
  fodelStoresListScreen: { shows: 'FodelStoresListScreen', options: noSwipeBack },
  payment: { shows: 'PaymentScreen', ...paying },
  storeSearch: 'ClickCollectStoreSearchScreen',
  shippingAddressNewAddress: 'NewAddressScreen',
  storeMapSearch: 'ClickCollectStoreSelectionScreen',
  orderConfirmation: { shows: 'OrderConfirmationScreen', options: noSwipeBack },
  addCardPaymentOptions: { shows: 'AddCardScreen', hidesTabs: true },
  paymentGateway: { shows: 'PaymentGatewayScreen', ...paying },
  fodelStoreDetails: 'FodelStoreDetailsScreen',
} satisfies RouteTable;
