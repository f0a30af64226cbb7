import { catalogueProduct } from './ar/catalogueProduct';
import { checkOut } from './ar/checkOut';
import { common } from './ar/common';
import { delivery } from './ar/delivery';
import { discovery } from './ar/discovery';
import { findInStore } from './ar/findInStore';
import { fodel } from './ar/fodel';
import { giftCard } from './ar/giftCard';
import { loyalty } from './ar/loyalty';
import { membership } from './ar/membership';
import { myAccount } from './ar/myAccount';
import { onBoarding } from './ar/onBoarding';
import { orderHelp } from './ar/orderHelp';
import { orderReturnRefund } from './ar/orderReturnRefund';
import { orders } from './ar/orders';
import { ovantiPayWallet } from './ar/ovantiPayWallet';
import { payment } from './ar/payment';
import { productPage } from './ar/productPage';
import { purchases } from './ar/purchases';
import { returns } from './ar/returns';
import { scanner } from './ar/scanner';
import { screenTitle } from './ar/screenTitle';
import { walletActivation } from './ar/walletActivation';

export const ar = {
  common: {
    ...common,
    ...scanner.common,
    ...productPage.common,
    ...catalogueProduct.common,
    ...payment.common,
    ...orders.common,
    ...delivery.common,
    ...purchases.common,
    ...loyalty.common,
    ...returns.common,
  },
  screenTitle: { ...screenTitle, ...loyalty.screenTitle, ...orderHelp.screenTitle },
  onBoarding,
  fodel: { ...fodel, ...payment.fodel, ...delivery.fodel },
  giftCard: { ...giftCard, ...orders.giftCard, ...payment.giftCard },
  orderReturnRefund,
  checkOut: {
    ...checkOut,
    ...productPage.checkOut,
    ...catalogueProduct.checkOut,
    ...payment.checkOut,
    ...orders.checkOut,
    ...delivery.checkOut,
    ...purchases.checkOut,
    ...loyalty.checkOut,
    ...returns.checkOut,
    ...orderHelp.checkOut,
    ...findInStore.checkOut,
  },
  discovery: {
    ...discovery,
    ...catalogueProduct.discovery,
    ...productPage.discovery,
    ...purchases.discovery,
    ...findInStore.discovery,
  },
  ovantiPayWallet: {
    ...ovantiPayWallet,
    ...productPage.ovantiPayWallet,
    ...payment.ovantiPayWallet,
    ...loyalty.ovantiPayWallet,
    ...walletActivation,
    ...membership.ovantiPayWallet,
  },
  myAccount: {
    ...myAccount,
    ...payment.myAccount,
    ...orders.myAccount,
    ...purchases.myAccount,
    ...loyalty.myAccount,
    ...membership.myAccount,
    ...returns.myAccount,
    ...orderHelp.myAccount,
    ...findInStore.myAccount,
  },
};
