import { catalogueProduct } from './en/catalogueProduct';
import { checkOut } from './en/checkOut';
import { common } from './en/common';
import { delivery } from './en/delivery';
import { discovery } from './en/discovery';
import { findInStore } from './en/findInStore';
import { fodel } from './en/fodel';
import { giftCard } from './en/giftCard';
import { loyalty } from './en/loyalty';
import { membership } from './en/membership';
import { myAccount } from './en/myAccount';
import { onBoarding } from './en/onBoarding';
import { orderHelp } from './en/orderHelp';
import { orderReturnRefund } from './en/orderReturnRefund';
import { orders } from './en/orders';
import { ovantiPayWallet } from './en/ovantiPayWallet';
import { payment } from './en/payment';
import { productPage } from './en/productPage';
import { purchases } from './en/purchases';
import { returns } from './en/returns';
import { scanner } from './en/scanner';
import { screenTitle } from './en/screenTitle';
import { walletActivation } from './en/walletActivation';

export const en = {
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
