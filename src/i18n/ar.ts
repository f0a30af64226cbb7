import { checkOut } from './ar/checkOut';
import { common } from './ar/common';
import { discovery } from './ar/discovery';
import { fodel } from './ar/fodel';
import { giftCard } from './ar/giftCard';
import { myAccount } from './ar/myAccount';
import { onBoarding } from './ar/onBoarding';
import { orderReturnRefund } from './ar/orderReturnRefund';
import { ovantiPayWallet } from './ar/ovantiPayWallet';
import { screenTitle } from './ar/screenTitle';

export const ar = {
  common,
  screenTitle,
  onBoarding,
  fodel,
  giftCard,
  orderReturnRefund,
  checkOut,
  discovery,
  ovantiPayWallet,
  myAccount,
};
