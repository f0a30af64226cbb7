/*
 * Ties delivery, collection, address and map settings to accessor names, nearly all by a single
 * path, with dotted paths such as 'addressLine1.title' for texts kept in a group. Names and paths
 * are independent: hasStorePurchases reads 'isInstoreEnabled' and rescheduleProgressInMin reads
 * 'reschduleProgressInMin', so the strings must keep their exact spelling. The voucher message is
 * computed: its placeholder is filled with the caller's validity and the result trimmed, so 'Valid
 * {validity}' without an argument becomes 'Valid'. Only the first placeholder is replaced.
 * Latitude, longitude and the station count are texts, which need converting before any
 * arithmetic.
 */
import { setting, withPaths } from '../accessor';

/**
 * Shape of `termsAndCondition` in getCncVoucherConfig. The default there is an empty object cast
 * to this type, which is accurate only while both fields are optional. If one became required, the
 * cast would still compile, yet the default would lack the field and readers would no longer be
 * warned by the compiler.
 */
export interface VoucherTerms {
  /**
   * Undefined when the default applies. It can also be missing while `terms` is present, so test
   * the two separately instead of taking one as a sign of the other.
   */
  title?: string;
  /**
   * May be undefined as well as empty, so guard before reading its length or mapping over it. The
   * line count that goes with the terms is not part of this type: it is `numberOfLines` in the
   * surrounding record, filled from the configuration's 'termsAndConditionLines' through the
   * rename map, and 0 by default.
   */
  terms?: string[];
}

/** Delivery, click and collect, addresses and stores. */
export const deliveryAccessors = {
  /** "home"; any other value means click and collect. */
  getDeliveryMode: setting.text('deliveryMode'),
  isDeliveryModeViaConfig: setting.flag('isDeliveryModeViaConfig'),
  /** Delivery lines name the hour until which to order. */
  isDeliveryCutOffPromiseEnabled: setting.flag('isDeliveryCutOffPromiseEnabled'),
  getEarlyDeliveryTagMsg: setting.text('earlyDeliveryTagMsg'),
  getNextDayDeliveryEstimate: setting.text('nextDayDeliveryEstimate'),
  getTwoDaysDeliveryEstimate: setting.text('twoDaysDeliveryEstimate'),
  getDefaultDeliveryEstimateAreaCode: setting.text('defaultDeliveryEstimateAreaCode'),
  /** Messages by screen: "orderConfirmation" or "shippingScreen". */
  getDVShippingMDAMessage: setting.byName('dvShippingMDAMessage', ''),
  isEnabledExpressDeliveryCost: setting.flag('isEnabledExpressDeliveryCost'),
  isMultipleDeliveryAttemptsGDMS: setting.flag('isMultipleDelievryAttemptsGDMS'),
  isAreaSelectionRequiredForGdms: setting.flag('isAreaSelectionRequiredForGdms'),
  showGDMSRescheduleFeeMsg: setting.flag('showGDMSRescheduleFeeMsg'),
  /** Minutes for which a delivery counts as being rescheduled. */
  rescheduleProgressInMin: setting.number('reschduleProgressInMin'),
  isLeaveAtDoorStepEnabled: setting.flag('isLeaveAtDoorStepEnabled'),
  isNonServiceabilityCheckForVendorEnabled: setting.flag('isNonServiceabilityCheckForVendorEnabled'),
  isServiceabilityEnabled: setting.flag('isServiceAbilityEnabled'),
  isMarketPlaceEnabled: setting.flag('isMarketPlaceEnabled'),
  isMarketPlaceVendor: setting.inList('marketPlaceVendorTypes'),
  isMarketplaceConlocMessageEnabled: setting.flag('isMarketplaceConlocMessageEnabled'),
  isEnableSLDPDeliveryPromise: setting.flag('isEnableSLDPDeliveryPromise'),
  isEnableSLDPforCNC: setting.flag('isEnableSLDPforCNC'),
  isEnableSLDPInPDP: setting.flag('isEnableSLDPInPDP'),
  isFulfillmentModuleEnabled: setting.flag('isFulfillmentModuleEnabled'),
  isFulfillmentCNCEnabled: setting.flag('isFulfillmentCNCEnabled'),
  isFulfillmentMyListEnabled: setting.flag('isFulfillmentMyListEnabled'),
  isFulfillmentPlpEnabled: setting.flag('isFulfillmentPlpEnabled'),
  /** In-store purchases and links to their receipts. */
  hasStorePurchases: setting.flag('isInstoreEnabled'),
  isRegionRequiredInFulfillment: setting.flag('isRegionRequiredInFullFillment'),

  getCncDiscount: setting.text('cncDiscount'),
  /** The second line of the voucher card, by the text of the voucher's validity. */
  getCNCGenericMessage: withPaths('cncGenericMessage', (validity = ''): string =>
    setting.read('cncGenericMessage', '').replace('{validity}', validity).trim(),
  ),
  getCncVoucherConfig: setting.record(
    'cncVoucherConfiguration',
    {
      numberOfLines: 0,
      cncVoucherDisplay: false,
      cncVoucherDisplayAtCheckout: false,
      cncVoucherDisplayAtThankyou: false,
      termsAndCondition: {} as VoucherTerms,
    },
    { numberOfLines: 'termsAndConditionLines' },
  ),
  shouldHideCNCOption: setting.flag('shouldHideCNCOption'),
  getClickCollectLink: setting.text('clickCollectLink'),
  isFodelEnabled: setting.flag('isFodelEnabled'),
  fodelStationsCount: setting.text('fodelStationsCount'),
  isCtcV3: setting.flag('isCtcV3'),
  isNewCTCEnabled: setting.flag('isNewCTCEnabled'),
  isSimplifiedCheckoutEnabled: setting.flag('isSimplifiedCheckoutEnabled'),

  shouldEnableAreaSelection: setting.flag('shouldEnableAreaSelection'),
  userMapSelectionEnabled: setting.flag('userMapSelectionEnabled'),
  isEnabledMapFeature: setting.flag('isEnabledMapfeature'),
  isEnableMapScreenPopup: setting.flag('isEnableMapScreenPopup'),
  isEnabledEmirateAreaMapFeature: setting.flag('isEnabledEmirateAreaMapFeature'),
  isMapsReverseGeoCodingEnabled: setting.flag('isMapsReverseGeoCodingEnabled'),
  getGoogleMapsAPIKey: setting.text('googleMapsApiKey'),
  /** Carries a query already: origin and destination follow as "&origin=" and "&destination=". */
  getGoogleUrl: setting.text('googleUrl'),
  getDefaultLatitude: setting.text('defaultLatitude'),
  getDefaultLongitude: setting.text('defaultLongitude'),
  isHideDeliverToAreaOnHome: setting.flag('isHideDeliverToAreaOnHome'),

  /** Names a text of "myAccount". */
  getAddressCityPlaceHolderName: setting.text('addressCityPlaceHolderName'),
  getTitleForAddressLine1: setting.text('addressLine1.title'),
  getPlaceHolderForAddressLine1: setting.text('addressLine1.placeHolder'),
  getTitleForAddressLine2: setting.text('addressLine2.title'),
  getPlaceHolderForAddressLine2: setting.text('addressLine2.placeHolder'),
  getKuwaitBlockTitle: setting.text('kuwaitAddressBlock.title'),
  getKuwaitAddressBlockFieldPlaceHolder: setting.text('kuwaitAddressBlock.placeHolder'),
  getKuwaitStreetTitle: setting.text('kuwaitAddressStreet.title'),
  getKuwaitAddressStreetFieldPlaceHolder: setting.text('kuwaitAddressStreet.placeHolder'),
  isEnabledKuwaitBlocks: setting.flag('isEnabledKuwaitBlocks'),
  isPostalCodeRequired: setting.flag('isPostalCodeRequired'),
  /** Saudi Arabia's short national address. */
  isSNAFieldsEnabled: setting.flag('isSNAFieldsEnabled'),
  isSNAMandatory: setting.flag('isSNAMandatory'),
  getShortNationalAddressLearnMoreLink: setting.text('shortNationalAddressLearnMoreLink'),
  showLandmarkField: setting.flag('showLandmarkField'),
  showUpdateAddressFeature: setting.flag('showUpdateAddressFeature'),
  isEnableStoreDistanceFeature: setting.flag('isEnableStoreDistanceFeature'),
};
