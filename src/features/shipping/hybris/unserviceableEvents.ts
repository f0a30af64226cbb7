/*
 * Reports how the shopper leaves the sheet of unavailable products: by closing it, changing the
 * area or removing the products. The three events share one function, which builds the label and
 * obeys the vendor check's switch. Two of them also send a page event of their own.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Entries } from '@/features/cart/models/Entries';
import { GAActions, GAEvents, GALabel, IGA4EventCustomEvents } from '@/utils/AppConstants';
import { ga4, stepEvents } from '../stepEvents';

function report(
  event: string,
  category: string,
  action: string,
  items: readonly Entries[],
  areaName: string,
) {
  if (!ConfigHelper.getNonServiceabilityCheckForVendor()) return;
  // Area "North" with the products 12 and 34 gives the label "North-12,34".
  const label = `${areaName}-${items.map(({ productCode }) => productCode).join(',')}`;
  ga4(event, { event_category: category, event_action: action, event_label: label });
}

/** What becomes of the sheet of products that do not reach the chosen place. */
export const unserviceableEvents = {
  closed: (items: readonly Entries[], areaName: string): void =>
    report(
      IGA4EventCustomEvents.MP_Close_NonServiceable_App,
      GAEvents.nonServiceabilityPopupClosed,
      GAActions.nonServiceabilityPopupClosed,
      items,
      areaName,
    ),
  areaToChange(items: readonly Entries[], areaName: string): void {
    // Called outside the report, so the switch for the vendor check doesn't hold it back.
    stepEvents.page(GAActions.clicks, GALabel.changeAreaProductNotAvailable);
    report(
      IGA4EventCustomEvents.MP_ChangeAddresss_NonServiceable_App,
      GAEvents.changeAreaForNonServiceability,
      GAActions.changeNonServiceabilityArea,
      items,
      areaName,
    );
  },
  removed(items: readonly Entries[], areaName: string): void {
    stepEvents.page(GAActions.clicks, GALabel.removeProductNotAvailable);
    report(
      IGA4EventCustomEvents.MP_Delete_NonServiceable_App,
      GAEvents.nonServiceabilityOnShippingScreen,
      GAActions.deleteNonServiceabilityProduct,
      items,
      areaName,
    );
  },
};
