import type { ovantiPayWallet as english } from '../en/ovantiPayWallet';
import type { Translated } from '../TextKey';

export const ovantiPayWallet: Translated<typeof english> = {
  am: 'ص',
  pm: 'م',
};
