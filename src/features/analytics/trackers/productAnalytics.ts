import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { discoverySource } from '@/navigation/links/searchEngines';
import { Device } from '@/platform/Device';
import { askKit, tellKit } from '@/platform/OutsideKit';
import { codeBundleId } from '@/utils/codeBundleId';
import { createEventMemory } from './identity';
import { coupons, ga4Basket, ga4Item } from './items';
import { kitTracker } from './kitTracker';

const KIT = 'ProductAnalytics';
const { eventShopper, rememberEvent } = createEventMemory();
const FLUSH_INTERVAL = 10_000;
const FLUSH_AT = 20;
const MOST_WAITING = 1000;

const capture = (name: string, properties: object): void => tellKit(KIT, 'capture', name, properties);
const flush = (): void => tellKit(KIT, 'flush');

function identify(): void {
  const id = eventShopper()?.id;
  if (id) tellKit(KIT, 'identify', id);
}

const settings = () => {
  const { apiKey, apiHost, flushInterval, flushAt } = ConfigHelper.getPostHogConfiguration();
  const { enableSessionReplay, enableFullSessionRecording } = ConfigHelper.getPostHogSessionTrackingConfig();
  return {
    apiKey,
    host: apiHost,
    captureAppLifecycleEvents: false,
    flushInterval: flushInterval > 0 ? flushInterval : FLUSH_INTERVAL,
    flushAt: flushAt > 0 ? flushAt : FLUSH_AT,
    maxQueueSize: MOST_WAITING,
    personProfiles: 'identified_only',
    enableSessionReplay: enableSessionReplay && enableFullSessionRecording,
    // Typed text, console output and calls are never recorded.
    sessionReplayConfig: {
      maskAllTextInputs: true,
      maskAllImages: false,
      captureLog: false,
      captureNetworkTelemetry: false,
      throttleDelayMs: 1000,
    },
  };
};

/** Shows how far shoppers get on the way to an order, and where they give up. */
export const productAnalytics = kitTracker(
  {
    SignIn: identify,
    SignUp: identify,
    SignOut: () => tellKit(KIT, 'reset'),
    PostHogTrackAPIError(facts, { type }) {
      const { checkIfUrlPatternDisallowed, checkPostHogEventDisallowed } = ConfigHelper;
      if (
        checkPostHogEventDisallowed({ type, payload: facts }) ||
        checkIfUrlPatternDisallowed(facts.apiError?.path)
      )
        return;
      capture('PostHogTrackAPIError', facts);
    },
    AddToCart({ product, quantity = 1, pageSource }) {
      if (!product) return;
      const items = [{ ...ga4Item(product), quantity }];
      capture('AddToCart', { items, page_source: pageSource, discovery_source: discoverySource() });
    },
    InitiateCheckout: ({ cart }) => cart && capture('InitiateCheckout', ga4Basket(cart)),
    InitiateSimplifiedCheckout: ({ cart, skipShipping = false }) =>
      cart && capture('InitiateSimplifiedCheckout', { ...ga4Basket(cart), skip_Shipping: skipShipping }),
    Shipping({ cart }) {
      if (!cart) return;
      capture('Shipping', {
        ...ga4Basket(cart),
        ...(cart.vouchers.length > 0 && { coupon: coupons(cart) }),
        shipping_tier: cart.deliveryMode,
      });
      flush();
    },
    Billing: ({ cart, paymentMode }) =>
      cart &&
      capture('Billing', {
        ...ga4Basket(cart),
        // Always JSON: a list of codes, or an empty text.
        coupon: cart.vouchers.length > 0 ? coupons(cart) : '""',
        payment_type: paymentMode,
      }),
    Purchase({ order }) {
      if (!order) return;
      capture('Purchase', {
        value: order.total,
        currency: order.currency,
        affiliation: 'Online Store',
        tax: order.tax,
        transaction_id: order.number,
        discovery_source: discoverySource(),
      });
      flush();
    },
  },
  {
    rememberEvent,
    async start() {
      if (!ConfigHelper.isPostHogModuleEnabled() || !ConfigHelper.getPostHogConfiguration().apiKey)
        return false;
      await askKit(KIT, 'start', settings(), {
        conceptName: ConfigHelper.getConceptName(),
        userLanguage: LocaleService.current().language,
        userTerritory: ConfigHelper.getCountryCode(),
        codeBundleId,
        appVersion: Device.appVersion,
      });
      return true;
    },
    isOn: (event) =>
      !ConfigHelper.checkIfAllPostHogEventsDisallowed() &&
      !ConfigHelper.isPHEventTypeDisallowed({ type: event.type }),
  },
);
