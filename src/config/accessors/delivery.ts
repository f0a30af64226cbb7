import { byName, flag, inList, number, read, record, text, withPaths } from '../accessor';

export interface VoucherTerms {
  title?: string;
  terms?: string[];
}

/** Delivery, click and collect, addresses and stores. */
export const deliveryAccessors = {
  /** "home"; any other value means click and collect. */
  getDeliveryMode: text('deliveryMode'),
  isDeliveryModeViaConfig: flag('isDeliveryModeViaConfig'),
  /** Delivery lines name the hour until which to order. */
  isDeliveryCutOffPromiseEnabled: flag('isDeliveryCutOffPromiseEnabled'),
  getEarlyDeliveryTagMsg: text('earlyDeliveryTagMsg'),
  getNextDayDeliveryEstimate: text('nextDayDeliveryEstimate'),
  getTwoDaysDeliveryEstimate: text('twoDaysDeliveryEstimate'),
  getDefaultDeliveryEstimateAreaCode: text('defaultDeliveryEstimateAreaCode'),
  /** Messages by screen: "orderConfirmation" or "shippingScreen". */
  getDVShippingMDAMessage: byName('dvShippingMDAMessage', ''),
  isEnabledExpressDeliveryCost: flag('isEnabledExpressDeliveryCost'),
  isMultipleDeliveryAttemptsGDMS: flag('isMultipleDelievryAttemptsGDMS'),
  isAreaSelectionRequiredForGdms: flag('isAreaSelectionRequiredForGdms'),
  showGDMSRescheduleFeeMsg: flag('showGDMSRescheduleFeeMsg'),
  /** Minutes for which a delivery counts as being rescheduled. */
  rescheduleProgressInMin: number('reschduleProgressInMin'),
  isLeaveAtDoorStepEnabled: flag('isLeaveAtDoorStepEnabled'),
  isNonServiceabilityCheckForVendorEnabled: flag('isNonServiceabilityCheckForVendorEnabled'),
  isServiceabilityEnabled: flag('isServiceAbilityEnabled'),
  isMarketPlaceEnabled: flag('isMarketPlaceEnabled'),
  isMarketPlaceVendor: inList('marketPlaceVendorTypes'),
  isMarketplaceConlocMessageEnabled: flag('isMarketplaceConlocMessageEnabled'),
  isEnableSLDPDeliveryPromise: flag('isEnableSLDPDeliveryPromise'),
  isEnableSLDPforCNC: flag('isEnableSLDPforCNC'),
  isEnableSLDPInPDP: flag('isEnableSLDPInPDP'),
  isFulfillmentModuleEnabled: flag('isFulfillmentModuleEnabled'),
  isFulfillmentCNCEnabled: flag('isFulfillmentCNCEnabled'),
  isFulfillmentMyListEnabled: flag('isFulfillmentMyListEnabled'),
  isFulfillmentPlpEnabled: flag('isFulfillmentPlpEnabled'),
  /** In-store purchases and links to their receipts. */
  hasStorePurchases: flag('isInstoreEnabled'),
  isRegionRequiredInFulfillment: flag('isRegionRequiredInFullFillment'),

  getCncDiscount: text('cncDiscount'),
  /** The second line of the voucher card, by the text of the voucher's validity. */
  getCNCGenericMessage: withPaths('cncGenericMessage', (validity = ''): string =>
    read('cncGenericMessage', '').replace('{validity}', validity).trim(),
  ),
  getCncVoucherConfig: record(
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
  shouldHideCNCOption: flag('shouldHideCNCOption'),
  getClickCollectLink: text('clickCollectLink'),
  isFodelEnabled: flag('isFodelEnabled'),
  fodelStationsCount: text('fodelStationsCount'),
  isCtcV3: flag('isCtcV3'),
  isNewCTCEnabled: flag('isNewCTCEnabled'),
  isSimplifiedCheckoutEnabled: flag('isSimplifiedCheckoutEnabled'),

  shouldEnableAreaSelection: flag('shouldEnableAreaSelection'),
  userMapSelectionEnabled: flag('userMapSelectionEnabled'),
  isEnabledMapFeature: flag('isEnabledMapfeature'),
  isEnableMapScreenPopup: flag('isEnableMapScreenPopup'),
  isEnabledEmirateAreaMapFeature: flag('isEnabledEmirateAreaMapFeature'),
  isMapsReverseGeoCodingEnabled: flag('isMapsReverseGeoCodingEnabled'),
  getGoogleMapsAPIKey: text('googleMapsApiKey'),
  /** Carries a query already: origin and destination follow as "&origin=" and "&destination=". */
  getGoogleUrl: text('googleUrl'),
  getDefaultLatitude: text('defaultLatitude'),
  getDefaultLongitude: text('defaultLongitude'),
  isHideDeliverToAreaOnHome: flag('isHideDeliverToAreaOnHome'),

  /** Names a text of "myAccount". */
  getAddressCityPlaceHolderName: text('addressCityPlaceHolderName'),
  getTitleForAddressLine1: text('addressLine1.title'),
  getPlaceHolderForAddressLine1: text('addressLine1.placeHolder'),
  getTitleForAddressLine2: text('addressLine2.title'),
  getPlaceHolderForAddressLine2: text('addressLine2.placeHolder'),
  getKuwaitBlockTitle: text('kuwaitAddressBlock.title'),
  getKuwaitAddressBlockFieldPlaceHolder: text('kuwaitAddressBlock.placeHolder'),
  getKuwaitStreetTitle: text('kuwaitAddressStreet.title'),
  getKuwaitAddressStreetFieldPlaceHolder: text('kuwaitAddressStreet.placeHolder'),
  isEnabledKuwaitBlocks: flag('isEnabledKuwaitBlocks'),
  isPostalCodeRequired: flag('isPostalCodeRequired'),
  /** Saudi Arabia's short national address. */
  isSNAFieldsEnabled: flag('isSNAFieldsEnabled'),
  isSNAMandatory: flag('isSNAMandatory'),
  getShortNationalAddressLearnMoreLink: text('shortNationalAddressLearnMoreLink'),
  showLandmarkField: flag('showLandmarkField'),
  showUpdateAddressFeature: flag('showUpdateAddressFeature'),
  isEnableStoreDistanceFeature: flag('isEnableStoreDistanceFeature'),
};
