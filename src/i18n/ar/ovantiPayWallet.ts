import type { ovantiPayWallet as english } from '../en/ovantiPayWallet';
import type { Translated } from '../TextKey';

export const ovantiPayWallet: Translated<typeof english> = {
  am: 'ص',
  pm: 'م',
  promotionOffer: 'عروض الاسترداد النقدي',
  cashbackWillBeCredit: 'يصل إلى محفظتك بعد إرسال البطاقات.',
  cashbackUnlinkedGiftCard: 'فعّل محفظة أوفانتي باي للحصول عليه.',
};
