import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import type { Tender } from '@/features/cart/models/Tender';
import { tendersOf } from '@/features/cart/models/tenders';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { reportPageView } from '@/features/loyalty/reportPageView';
import { failureInReports } from '@/features/orders/paymentFailures';
import { UserSelector } from '@/features/session/state/UserSelector';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { IGA4EventCustomEvents } from '@/utils/constants/ga4Events';
import { GAActions } from '@/utils/constants/gaActions';
import {
  GACustomDimensionKey as Key,
  GACustomDimensionValue as Value,
} from '@/utils/constants/gaCustomDimensions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
import { IVueEventNames, IVueEventPageTypes } from '@/utils/constants/recommendations';
import { GA } from '@/utils/constants/screens';
import { flagOf } from '@/utils/flagOf';

import type { Checkout } from './checkout/Checkout';
import { reportedWay } from './ways/reportedWay';

/** Analytics events of the payment step. They never include cards or codes. */
export const paymentEvents = {
  opened(): void {
    reportPageView(GA.payment);
    AnalyticsServiceHelper.trackScreenName({ ga: GA.payment, screen_class: 'PaymentScreen' });
    report(GAEvents.billingLandingPage, GAActions.view, GALabel.na);
    report(GAEvents.payments, GAActions.paymentScreenViewed, GALabel.na);
    const page = IVueEventPageTypes.checkout;
    if (isHybris) {
      AnalyticsServiceHelper.trackVueEvent({
        page_type: page,
        page_name: page,
        event_name: IVueEventNames.pageView,
      });
    }
  },
  /** The second step of the checkout, reported once the amount is known. */
  reached({ cart }: Checkout, isFromBasket: boolean): void {
    const applied = cart.appliedProductPromotions as { promotion?: { code?: string; title?: string } }[];
    const promotions = applied.flatMap(({ promotion }) => promotion ?? []);
    AnalyticsServiceHelper.trackCheckoutFlow({
      step: 2,
      entries: cart.entries,
      isFromBasket,
      promotion_id: promotions.map(({ code }) => code),
      promotion_name: promotions.map(({ title }) => title),
    });
  },
  /** Describes the shopper and the reductions so far. */
  describeShopper({ cart }: Checkout, isLoggedInFromCart: boolean): void {
    const tenders = tendersOf(cart);
    const has = (kind: Tender['kind']) => (tenders.some((one) => one.kind === kind) ? Value.yes : Value.no);
    const isSignedIn = UserSelector.isUserLoggedIn(StoreProviderService.getStore().getState());
    const { setCustomDimension } = AnalyticsServiceHelper;
    setCustomDimension({ key: Key.checkoutLoginStatus, value: isSignedIn ? Value.loggedIn : Value.guest });
    if (isSignedIn) {
      const value = isLoggedInFromCart ? Value.checkout : Value.nonCheckout;
      setCustomDimension({ key: Key.signInTouchpoint, value });
    }
    setCustomDimension({ key: Key.promoApplied, value: cart.hasPromotionApplied ? Value.yes : Value.no });
    setCustomDimension({ key: Key.ovantiGiftCard, value: has('giftCard') });
  },
  wayChosen: (code: string): unknown =>
    report(GAEvents.checkoutPaymentMode, GAActions.clickAction, `Switch to ${code}`),
  deliveryEdited: (mode: 'home' | 'store' | 'point'): unknown =>
    AnalyticsServiceHelper.trackGa4CustomEvent('address_edit', {
      ...memberFacts(StoreProviderService.getStore().getState()),
      delivery_mode: { home: 'HD', store: 'CNC', point: 'Fodel' }[mode],
      skip_shipping_flag: Value.yes,
    }),
  consentTicked: (isTicked: boolean): unknown =>
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.data_processing_consent, {
      ovanti_id: memberFacts(StoreProviderService.getStore().getState()).ovanti_id,
      data_processing_consent_box: isTicked ? 'enable' : 'disable',
    }),
  payPressed({ cart, isCollected }: Checkout, wayCode: string, fromGiftCard: boolean): void {
    AnalyticsServiceHelper.trackBilling({ cart, paymentMode: wayCode });
    report(fromGiftCard ? GA.giftCardPaymentPage : GA.payment, GAActions.ctaClick, GALabel.payNow);
    if (isHybris) {
      StoreProviderService.getStore().dispatch(ExperimentActions.sendCTCClickEvent());
      AnalyticsServiceHelper.trackCheckoutOption({ step: 2, option: wayCode });
      AnalyticsServiceHelper.trackVuePlaceOrderEvent({ cart });
    } else {
      AnalyticsServiceHelper.trackCdpCheckoutEvent({
        cart,
        action: 'Payment',
        isClickCollect: isCollected,
        paymentMode: wayCode,
      });
    }
  },
  applePayPressed: (): unknown => report(GAEvents.payments, GAActions.set_up_apple_pay_clicked),
  plansOffered: (): unknown => report(GAEvents.payments, GAActions.emi_plans_available),
  /** The wallet may have been switched on before the shopper came. */
  walletSwitched(isOn: boolean, isByShopper = true): void {
    if (!isOn) report(GAEvents.ovantiPay, GAActions.ovantiPayUnchecked, GALabel.na);
    else {
      const label = isByShopper ? GALabel.selectedByUser : GALabel.selectedByDefault;
      report(GAEvents.ovantiPay, GAActions.ovantiPayChecked, label);
    }
  },
  /** Some articles rule out cash for the whole order. */
  cashBarred({ cart }: Checkout): void {
    const state = StoreProviderService.getStore().getState();
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.cod_disabled_dline, {
      user_id: UserSelector.getLoginResponse(state)?.user_id ?? '',
      dline_item_count: cart.entries.filter(({ attributes }) => flagOf(attributes.codCategoryRestrictedItem))
        .length,
      total_value: cart.totalPrice.value,
    });
  },
  addCardPressed: (): unknown => report(GAEvents.payments, GAActions.add_new_card, GALabel.checkout_screen),
  /** A card that only its country's own scheme can charge. */
  localCardTyped(isInline: boolean): void {
    const label = isInline ? GALabel.checkout_screen : GALabel.add_new_card_screen;
    if (isHybris) report(GAEvents.payments, GAActions.debit_card_entered, label);
  },
  /** The shopper asked where a card's security code is printed. */
  cvvHelpOpened(card: 'saved' | 'typed here' | 'typed apart'): void {
    if (card === 'saved') {
      if (!isHybris) report(GAEvents.payments, GAActions.cvv_question_saved, GALabel.saved_card_on_checkout);
      return;
    }
    const here = isHybris ? GALabel.new_card_on_checkout : GALabel.checkout_screen;
    const action = isHybris ? GAActions.know_cvv_clicked : GAActions.cvv_question_addnew;
    report(GAEvents.payments, action, card === 'typed here' ? here : GALabel.new_card_on_add_new_card);
  },
  /** `network` is that of a card that was typed just now. */
  payNow({ cart, total }: Checkout, wayCode: string, network: string): void {
    const { customerTier, ovanti_id, CustomerPK } = memberFacts(StoreProviderService.getStore().getState());
    const tenders = tendersOf(cart);
    const codes = tenders.filter(({ kind }) => kind === 'voucher').map(({ id }) => id);
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.pay_now, {
      customerTier,
      ovanti_id,
      CustomerPK,
      payment_mode: reportedWay(tenders, total, wayCode),
      payment_provider: network,
      promo_voucher: codes.join(','),
    });
  },
  failed(code: string): void {
    report(GAEvents.checkoutPaymentError, GAActions.impression, failureInReports(code));
    report(GAEvents.payments, GAActions.bank_error_shown);
  },
  giftCardTried(isGood: boolean): void {
    if (isHybris) {
      const { ovantiGiftCardApplicationSuccess: good, ovantiGiftCardApplicationFailure: bad } = GAActions;
      report(GA.payment, isGood ? good : bad, GALabel.na);
    }
    report(
      GAEvents.payments,
      isGood ? GAActions.valid_gift_card_used : GAActions.invalid_gift_card_used,
      GALabel.checkout_screen,
    );
  },
};
