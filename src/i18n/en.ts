import { checkOut } from './en/checkOut';
import { common } from './en/common';
import { discovery } from './en/discovery';
import { fodel } from './en/fodel';
import { giftCard } from './en/giftCard';
import { myAccount } from './en/myAccount';
import { onBoarding } from './en/onBoarding';
import { orderReturnRefund } from './en/orderReturnRefund';
import { ovantiPayWallet } from './en/ovantiPayWallet';
import { screenTitle } from './en/screenTitle';

export const en = {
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
