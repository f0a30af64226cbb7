import { placeText } from '@/features/address/book/addressText';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { reportPageView } from '@/features/loyalty/reportPageView';
import { failureInReports } from '@/features/orders/paymentFailures';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { Address } from '@/models/Address';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';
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
import { getReportedWay } from './ways/tenderWays';

/** Analytics events of the payment step. They never include cards or codes. */
export const paymentEvents = {
  opened(): void {
    reportPageView(GA.payment);
    AnalyticsServiceHelper.trackScreenName({ ga: GA.payment, screen_class: 'PaymentScreen' });
    report(GAEvents.billingLandingPage, GAActions.view, GALabel.na);
    report(GAEvents.payments, GAActions.paymentScreenViewed, GALabel.na);
    if (isHybris) {
      const page = IVueEventPageTypes.checkout;
      AnalyticsServiceHelper.trackVueEvent({
        page_type: page,
        page_name: page,
        event_name: IVueEventNames.pageView,
      });
    }
  },
  /** The second step of the checkout, reported once the amount is known. */
  checkoutStepReached({ cart }: Checkout, isFromBasket: boolean): void {
    const productPromotions = cart.appliedProductPromotions as {
      promotion?: { code?: string; title?: string };
    }[];
    const promotions = productPromotions.flatMap(({ promotion }) => promotion ?? []);
    AnalyticsServiceHelper.trackCheckoutFlow({
      step: 2,
      entries: cart.entries,
      isFromBasket,
      promotion_id: promotions.map(({ code }) => code),
      promotion_name: promotions.map(({ title }) => title),
    });
  },
  /** Attributes of the shopper and the cart, which later events carry. */
  setCheckoutDimensions({ cart }: Checkout, isLoggedInFromCart: boolean): void {
    const hasGiftCard = getTendersAndCodes(cart).some(({ kind }) => kind === 'giftCard');
    const { setCustomDimension } = AnalyticsServiceHelper;
    setCustomDimension({ key: Key.checkoutLoginStatus, value: isSignedIn() ? Value.loggedIn : Value.guest });
    if (isSignedIn()) {
      const value = isLoggedInFromCart ? Value.checkout : Value.nonCheckout;
      setCustomDimension({ key: Key.signInTouchpoint, value });
    }
    setCustomDimension({ key: Key.promoApplied, value: cart.hasPromotionApplied ? Value.yes : Value.no });
    setCustomDimension({ key: Key.ovantiGiftCard, value: hasGiftCard ? Value.yes : Value.no });
  },
  wayChosen: (code: string): unknown =>
    report(GAEvents.checkoutPaymentMode, GAActions.clickAction, `Switch to ${code}`),
  deliveryEdited: (mode: 'home' | 'store' | 'point', address: Address): unknown =>
    AnalyticsServiceHelper.trackGa4CustomEvent('address_edit', {
      ...memberFacts(getState()),
      delivery_mode: { home: 'HD', store: 'CNC', point: 'Fodel' }[mode],
      // The place alone: the street and door would tell who the shopper is.
      address_selected: placeText(address),
      skip_shipping_flag: Value.yes,
    }),
  dataConsentToggled: (isTicked: boolean): unknown =>
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.data_processing_consent, {
      ovanti_id: memberFacts(getState()).ovanti_id,
      data_processing_consent_box: isTicked ? 'enable' : 'disable',
    }),
  /**
   * Not reported for presses that are refused at once, such as those without the consent. `network` is that of a card
   * that was typed just now.
   */
  payPressed(
    { cart, isCollected, total }: Checkout,
    { wayCode, network, fromGiftCard }: { wayCode: string; network: string; fromGiftCard: boolean },
  ): void {
    AnalyticsServiceHelper.trackBilling({ cart, paymentMode: wayCode });
    report(fromGiftCard ? GA.giftCardPaymentPage : GA.payment, GAActions.ctaClick, GALabel.payNow);
    if (isHybris) {
      RecommendationsService.trackCheckoutClickEvent();
      AnalyticsServiceHelper.trackCheckoutOption({ step: 2, option: wayCode });
      AnalyticsServiceHelper.trackVuePlaceOrderEvent({ cart });
      return;
    }
    AnalyticsServiceHelper.trackCdpCheckoutEvent({
      cart,
      action: 'Payment',
      isClickCollect: isCollected,
      paymentMode: wayCode,
    });
    const { customerTier, ovanti_id, CustomerPK } = memberFacts(getState());
    const tenders = getTendersAndCodes(cart);
    const voucherCodes = tenders.filter(({ kind }) => kind === 'voucher').map(({ id }) => id);
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.pay_now, {
      customerTier,
      ovanti_id,
      CustomerPK,
      payment_mode: getReportedWay(tenders, total, wayCode),
      payment_provider: network,
      promo_voucher: voucherCodes.join(','),
    });
  },
  applePayPressed: (): unknown => report(GAEvents.payments, GAActions.set_up_apple_pay_clicked),
  plansOffered: (): unknown => report(GAEvents.payments, GAActions.emi_plans_available),
  walletSwitched(isOn: boolean): void {
    if (isOn) report(GAEvents.ovantiPay, GAActions.ovantiPayChecked, GALabel.selectedByUser);
    else report(GAEvents.ovantiPay, GAActions.ovantiPayUnchecked, GALabel.na);
  },
  /** The wallet was on already when the step opened. */
  walletPreselected: (): unknown =>
    report(GAEvents.ovantiPay, GAActions.ovantiPayChecked, GALabel.selectedByDefault),
  /** Some articles rule out cash for the whole order. */
  cashBarred({ cart }: Checkout): void {
    const state = getState();
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.cod_disabled_dline, {
      user_id: UserSelector.getLoginResponse(state)?.user_id ?? '',
      dline_item_count: cart.entries.filter(({ attributes }) => flagOf(attributes.codCategoryRestrictedItem))
        .length,
      total_value: cart.totalPrice.value,
    });
  },
  addCardPressed: (): unknown => report(GAEvents.payments, GAActions.add_new_card, GALabel.checkout_screen),
  /** A card that only its country's own scheme can charge. */
  localCardBlocked(isInline: boolean): void {
    const label = isInline ? GALabel.checkout_screen : GALabel.add_new_card_screen;
    if (isHybris) report(GAEvents.payments, GAActions.debit_card_entered, label);
  },
  /** The shopper asked where a card's security code is printed. */
  cvvHelpOpened(card: 'saved' | 'inline' | 'addCardScreen'): void {
    if (card === 'saved') {
      if (!isHybris) report(GAEvents.payments, GAActions.cvv_question_saved, GALabel.saved_card_on_checkout);
      return;
    }
    const inlineLabel = isHybris ? GALabel.new_card_on_checkout : GALabel.checkout_screen;
    const action = isHybris ? GAActions.know_cvv_clicked : GAActions.cvv_question_addnew;
    report(GAEvents.payments, action, card === 'inline' ? inlineLabel : GALabel.new_card_on_add_new_card);
  },
  failed(code: string): void {
    report(GAEvents.checkoutPaymentError, GAActions.impression, failureInReports(code));
    report(GAEvents.payments, GAActions.bank_error_shown);
  },
  giftCardTried(isAccepted: boolean): void {
    const [action, hybrisAction] = isAccepted
      ? [GAActions.valid_gift_card_used, GAActions.ovantiGiftCardApplicationSuccess]
      : [GAActions.invalid_gift_card_used, GAActions.ovantiGiftCardApplicationFailure];
    if (isHybris) report(GA.payment, hybrisAction, GALabel.na);
    report(GAEvents.payments, action, GALabel.checkout_screen);
  },
};
