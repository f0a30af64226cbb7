import type { ovantiPayWallet as english } from '../en/ovantiPayWallet';
import type { Translated } from '../TextKey';

export const ovantiPayWallet: Translated<typeof english> = {
  am: 'ص',
  pm: 'م',
  cashbackEligible: 'يمنحك استردادًا نقديًا',
  cashbackNotEligible: 'بلا استرداد نقدي',
  promotionOffer: 'عروض الاسترداد النقدي',
  cashbackWillBeCredit: 'يصل إلى محفظتك بعد إرسال البطاقات.',
  cashbackUnlinkedGiftCard: 'فعّل محفظة أوفانتي للحصول عليه.',
};
