import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { getEventName } from '@/features/orders/payment/paymentFailures';
import { StoreProviderService } from '@/store/StoreProviderService';
import {
  GA,
  GAActions,
  GACustomDimensionValue,
  GAEvents,
  GALabel,
  IGA4EventCustomEvents,
} from '@/utils/AppConstants';

const send = (event: string, eventAction: string, eventLabel: string) =>
  AnalyticsServiceHelper.trackEvent({ event, eventAction, eventLabel });

/** What is reported of the payment step. Neither cards nor codes ever are. */
export const paymentEvents = {
  opened(): void {
    AnalyticsServiceHelper.trackScreenName({ ga: GA.payment, screen_class: 'PaymentScreen' });
    send(GAEvents.payments, GAActions.paymentScreenViewed, GALabel.na);
  },
  modeChosen: (code: string): unknown =>
    send(GAEvents.checkoutPaymentMode, GAActions.clickAction, `Switch to ${code}`),
  deliveryEdited: (mode: 'home' | 'store' | 'point'): unknown =>
    AnalyticsServiceHelper.trackGa4Event({
      event: 'address_edit',
      eventData: {
        ...memberFacts(StoreProviderService.getStore().getState()),
        delivery_mode: { home: 'HD', store: 'CNC', point: 'Fodel' }[mode],
        skip_shipping_flag: GACustomDimensionValue.yes,
      },
    }),
  consentTicked: (isTicked: boolean): unknown =>
    AnalyticsServiceHelper.trackGa4Event({
      event: IGA4EventCustomEvents.data_processing_consent,
      eventData: {
        ovanti_id: memberFacts(StoreProviderService.getStore().getState()).ovanti_id,
        data_processing_consent_box: isTicked ? 'enable' : 'disable',
      },
    }),
  payPressed: (): unknown => send(GA.payment, GAActions.ctaClick, GALabel.payNow),
  failed(code: string): void {
    send(GAEvents.checkoutPaymentError, GAActions.impression, getEventName(code));
    send(GAEvents.payments, GAActions.bank_error_shown, '');
  },
  giftCardTried: (isGood: boolean): unknown =>
    send(
      GAEvents.payments,
      isGood ? GAActions.valid_gift_card_used : GAActions.invalid_gift_card_used,
      GALabel.checkout_screen,
    ),
};
