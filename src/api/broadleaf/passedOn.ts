import { type BLOperation, type BLOperationName, callRepository } from './BLRepositories';

/** The facade's operations that a repository answers as it stands: whose, and under which name there. */
const PASSED_ON = {
  // Cart
  getCartById: ['cart', 'getCartById'],
  getCartByIdAndLoyaltyPoints: ['cart', 'getCartByIdAndLoyaltyPoints'],
  getInternationalShippableData: ['cart', 'getInternationalShippableData'],
  addItemToCart: ['cart', 'addItemToCart'],
  addManyItemsToCart: ['cart', 'addManyItemsToCart'],
  createCart: ['cart', 'createCart'],
  transferCart: ['cart', 'transferCart'],
  updateFulfillmentGroupInCart: ['cart', 'updateFulfillmentGroupInCart'],
  getFulfillmentOptionsForCart: ['cart', 'getFulfillmentOptionsForCart'],
  getFunnelMessage: ['cart', 'getFunnelMessage'],
  getShippingThreshold: ['cart', 'getShippingThreshold'],
  getInstockSSEData: ['cart', 'getInstockSSEData'],
  getGiftCardValidation: ['checkout', 'getGiftCardValidation'],

  // Checkout and payment
  stratCheckoutApi: ['checkout', 'startCheckoutApi'],
  getTabbyPreScoring: ['checkout', 'getTabbyPreScoring'],
  getCartAfterSmartPayCharge: ['checkout', 'getCartAfterSmartPayCharge'],
  updateCartWithStoreCredit: ['checkout', 'updateCartWithStoreCredit'],
  getGdmsSlots: ['checkout', 'getGDMSSlots'],
  getFodelStationsAPI: ['checkout', 'getFodelStationsAPI'],
  getSLDPDeliveryPromiseAPI: ['checkout', 'getSLDPDeliveryPromiseAPI'],
  getInstallmentData: ['checkout', 'getInstallmentData'],
  placeOrderForCod: ['checkout', 'placeOrderForCod'],
  placeOrderWithNewAddCardCheckoutCom: ['checkout', 'placeOrderOnSavedCard'],
  otpVerfication: ['checkout', 'otpVerfication'],

  // Customer and account
  getCustomer: ['customer', 'getCustomer'],
  listCustomerAddresses: ['customer', 'listCustomerAddresses'],
  getCustomerSavedCards: ['customer', 'getCustomerSavedCards'],
  setAsDefaultPaymentCard: ['customer', 'setAsDefaultPaymentCard'],
  deleteSavedPayemntCards: ['customer', 'deleteSavedCards'],
  updateCustomerForMyAccount: ['customer', 'updateCustomerForMyAccount'],
  sendCustomerOtp: ['customer', 'sendCustomerOtp'],
  verifyCustomerOtp: ['customer', 'verifyCustomerOtp'],
  getGiftCardVerifyOtp: ['customer', 'getGiftCardOtp'],
  validateGiftCardOtp: ['customer', 'verifyGiftCardOtp'],
  fetchAccountDetletionStatus: ['customer', 'fetchAccountDetletionStatus'],
  saveCustomerLocation: ['customer', 'saveCustomerLocation'],
  saveStoreLocationId: ['customer', 'saveStoreLocationId'],
  getDefaultStoreLocation: ['customer', 'getDefaultStoreLocation'],
  purchaseDetails: ['customer', 'getPurchaseDetailsData'],
  inStorePurchaseDetails: ['customer', 'getInStorePurchaseDetailsData'],
  listCustomerOrderHistoryFromMagento: ['customer', 'listCustomerOrderHistoryFromMagento'],
  getOrderHistoryFromHybris: ['customer', 'getOrderHistoryFromHybris'],
  postWriteToUsData: ['customer', 'postWriteToUsData'],
  getNeedHelpFAQCategories: ['customer', 'getNeedHelpFAQCategories'],
  getNeedFAQActionQuestion: ['customer', 'getNeedFAQActionQuestion'],

  // Products and browsing
  getProductList: ['browse', 'getProductList'],
  getProductReference: ['browse', 'getProductReference'],
  getProductReferenceV1: ['browse', 'getProductReferenceV1'],
  getStockQuantity: ['browse', 'getStockQuantity'],
  getFreeGiftItem: ['browse', 'getFreeGiftItem'],
  getDeliveryEstimateForArea: ['browse', 'getDeliveryEstimateForArea'],
  blProductCncStockAvailablity: ['browse', 'blProductCncStockAvailablity'],
  fetchAreaRegions: ['browse', 'getAreaRegions'],
  getNavigationMenuNodes: ['menu', 'getNavigationMenu'],

  getAIGeneratedComments: ['llm', 'getAIGeneratedComments'],
} as const satisfies Record<string, BLOperationName>;

type Table = typeof PASSED_ON;
export type PassedOn = { [Name in keyof Table]: BLOperation<Table[Name]> };

export const passedOn = Object.fromEntries(
  Object.entries(PASSED_ON).map(([name, [repository, member]]) => [
    name,
    (...values: unknown[]) => callRepository(repository, member, values),
  ]),
) as PassedOn;
