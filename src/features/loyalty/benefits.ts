import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import type { ImageName } from '@/theme/images/Images';

interface Benefit {
  icon: ImageName;
  title: TextKey;
  text: TextKey;
}

/** Advantages of the loyalty programme in this shop. */
export function benefits(): Benefit[] {
  const all: (Benefit | false)[] = [
    {
      icon: 'iconPointsOnPurchase',
      title: 'myAccount:loyaltyBenefitsTitle1',
      text: 'myAccount:loyaltyBenefitsSubTitle1',
    },
    {
      icon: 'iconExclusiveOffer',
      title: 'myAccount:loyaltyBenefitsTitle2',
      text: 'myAccount:loyaltyBenefitsSubTitle2',
    },
    ConfigHelper.shouldEnableOvantiTierChanges() && {
      icon: 'iconDelivery',
      title: 'myAccount:loyaltyBenefitsTitle3',
      text: 'myAccount:loyaltyBenefitsSubTitle3',
    },
    !isHybris &&
      ConfigHelper.isMyAccountOvantiPayEnabled() && {
        icon: 'iconQuickRefund',
        title: 'myAccount:loyaltyBenefitsTitle4',
        text: 'myAccount:loyaltyBenefitsSubTitle4',
      },
  ];
  return all.filter((benefit) => benefit !== false);
}
