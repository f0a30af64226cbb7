import { useEffect, useRef } from 'react';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { openListingLink } from '@/features/listing/openListingLink';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';

/** Milliseconds in which the sheet closes before the next screen opens. */
const SHEET_CLOSES = 300;

const SHOPS: readonly string[] = ['Home', 'ProductSearch', 'Search'];

/** Ways to leave the page after an add, or if the product doesn't exist. */
export function usePageExits(navigation: AppNavigation, goBack: () => void) {
  const { fromScreen = '' } = useParams<'productDetails'>();
  const leaveTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaveTimer.current), []);

  function leaveSheet(openScreen: () => void): void {
    clearTimeout(leaveTimer.current);
    leaveTimer.current = setTimeout(openScreen, SHEET_CLOSES);
  }
  const openLink = (address: string) => openListingLink(address, navigation);

  return {
    openLink,
    viewBasket(): void {
      RecommendationsService.trackMonetateABTest(ClickEvents.PREBASKET_CTA);
      leaveSheet(() => navigation.navigate('basketStack', { screen: 'basket' }));
    },
    /** Goes back to the home page or the listing, or else opens the product's category. */
    continueShopping(category = ''): void {
      if (SHOPS.includes(fromScreen)) leaveSheet(goBack);
      else if (category) leaveSheet(() => openLink(category));
    },
    explore(): void {
      if (SHOPS.includes(fromScreen)) goBack();
      else navigation.navigate('homeStack', { screen: 'home' });
    },
  };
}
