import {
  byName,
  flagSetting,
  inList,
  numberSetting,
  read,
  recordSetting,
  textSetting,
  withPaths,
} from '../accessor';

export interface VoucherTerms {
  title?: string;
  terms?: string[];
}

/** Delivery, click and collect, addresses and stores. */
export const deliveryAccessors = {
  /** "home"; any other value means click and collect. */
  getDeliveryMode: textSetting('deliveryMode'),
  isDeliveryModeViaConfig: flagSetting('isDeliveryModeViaConfig'),
  /** Delivery lines name the hour until which to order. */
  isDeliveryCutOffPromiseEnabled: flagSetting('isDeliveryCutOffPromiseEnabled'),
  getEarlyDeliveryTagMsg: textSetting('earlyDeliveryTagMsg'),
  getNextDayDeliveryEstimate: textSetting('nextDayDeliveryEstimate'),
  getTwoDaysDeliveryEstimate: textSetting('twoDaysDeliveryEstimate'),
  getDefaultDeliveryEstimateAreaCode: textSetting('defaultDeliveryEstimateAreaCode'),
  /** Messages by screen: "orderConfirmation" or "shippingScreen". */
  getDVShippingMDAMessage: byName('dvShippingMDAMessage', ''),
  isEnabledExpressDeliveryCost: flagSetting('isEnabledExpressDeliveryCost'),
  isMultipleDeliveryAttemptsGDMS: flagSetting('isMultipleDelievryAttemptsGDMS'),
  isAreaSelectionRequiredForGdms: flagSetting('isAreaSelectionRequiredForGdms'),
  showGDMSRescheduleFeeMsg: flagSetting('showGDMSRescheduleFeeMsg'),
  /** Minutes for which a delivery counts as being rescheduled. */
  rescheduleProgressInMin: numberSetting('reschduleProgressInMin'),
  isLeaveAtDoorStepEnabled: flagSetting('isLeaveAtDoorStepEnabled'),
  isNonServiceabilityCheckForVendorEnabled: flagSetting('isNonServiceabilityCheckForVendorEnabled'),
  isServiceabilityEnabled: flagSetting('isServiceAbilityEnabled'),
  isMarketPlaceEnabled: flagSetting('isMarketPlaceEnabled'),
  isMarketPlaceVendor: inList('marketPlaceVendorTypes'),
  isMarketplaceConlocMessageEnabled: flagSetting('isMarketplaceConlocMessageEnabled'),
  isEnableSLDPDeliveryPromise: flagSetting('isEnableSLDPDeliveryPromise'),
  isEnableSLDPforCNC: flagSetting('isEnableSLDPforCNC'),
  isEnableSLDPInPDP: flagSetting('isEnableSLDPInPDP'),
  isFulfillmentModuleEnabled: flagSetting('isFulfillmentModuleEnabled'),
  isFulfillmentCNCEnabled: flagSetting('isFulfillmentCNCEnabled'),
  isFulfillmentMyListEnabled: flagSetting('isFulfillmentMyListEnabled'),
  isFulfillmentPlpEnabled: flagSetting('isFulfillmentPlpEnabled'),
  /** In-store purchases and links to their receipts. */
  hasStorePurchases: flagSetting('isInstoreEnabled'),
  isRegionRequiredInFulfillment: flagSetting('isRegionRequiredInFullFillment'),

  getCncDiscount: textSetting('cncDiscount'),
  /** The second line of the voucher card, by the text of the voucher's validity. */
  getCNCGenericMessage: withPaths('cncGenericMessage', (validity = ''): string =>
    read('cncGenericMessage', '').replace('{validity}', validity).trim(),
  ),
  getCncVoucherConfig: recordSetting(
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
  shouldHideCNCOption: flagSetting('shouldHideCNCOption'),
  getClickCollectLink: textSetting('clickCollectLink'),
  isFodelEnabled: flagSetting('isFodelEnabled'),
  fodelStationsCount: textSetting('fodelStationsCount'),
  isCtcV3: flagSetting('isCtcV3'),
  isNewCTCEnabled: flagSetting('isNewCTCEnabled'),
  isSimplifiedCheckoutEnabled: flagSetting('isSimplifiedCheckoutEnabled'),

  shouldEnableAreaSelection: flagSetting('shouldEnableAreaSelection'),
  userMapSelectionEnabled: flagSetting('userMapSelectionEnabled'),
  isEnabledMapFeature: flagSetting('isEnabledMapfeature'),
  isEnableMapScreenPopup: flagSetting('isEnableMapScreenPopup'),
  isEnabledEmirateAreaMapFeature: flagSetting('isEnabledEmirateAreaMapFeature'),
  isMapsReverseGeoCodingEnabled: flagSetting('isMapsReverseGeoCodingEnabled'),
  getGoogleMapsAPIKey: textSetting('googleMapsApiKey'),
  /** Carries a query already: origin and destination follow as "&origin=" and "&destination=". */
  getGoogleUrl: textSetting('googleUrl'),
  getDefaultLatitude: textSetting('defaultLatitude'),
  getDefaultLongitude: textSetting('defaultLongitude'),
  isHideDeliverToAreaOnHome: flagSetting('isHideDeliverToAreaOnHome'),

  /** Names a text of "myAccount". */
  getAddressCityPlaceHolderName: textSetting('addressCityPlaceHolderName'),
  getTitleForAddressLine1: textSetting('addressLine1.title'),
  getPlaceHolderForAddressLine1: textSetting('addressLine1.placeHolder'),
  getTitleForAddressLine2: textSetting('addressLine2.title'),
  getPlaceHolderForAddressLine2: textSetting('addressLine2.placeHolder'),
  getKuwaitBlockTitle: textSetting('kuwaitAddressBlock.title'),
  getKuwaitAddressBlockFieldPlaceHolder: textSetting('kuwaitAddressBlock.placeHolder'),
  getKuwaitStreetTitle: textSetting('kuwaitAddressStreet.title'),
  getKuwaitAddressStreetFieldPlaceHolder: textSetting('kuwaitAddressStreet.placeHolder'),
  isEnabledKuwaitBlocks: flagSetting('isEnabledKuwaitBlocks'),
  isPostalCodeRequired: flagSetting('isPostalCodeRequired'),
  /** Saudi Arabia's short national address. */
  isSNAFieldsEnabled: flagSetting('isSNAFieldsEnabled'),
  isSNAMandatory: flagSetting('isSNAMandatory'),
  getShortNationalAddressLearnMoreLink: textSetting('shortNationalAddressLearnMoreLink'),
  showLandmarkField: flagSetting('showLandmarkField'),
  showUpdateAddressFeature: flagSetting('showUpdateAddressFeature'),
  isEnableStoreDistanceFeature: flagSetting('isEnableStoreDistanceFeature'),
};
