import type { Contract } from './Contract';

export const hybrisBasket: Contract = {
  title: 'Hybris: basket and payment',
  service: 'commerce',
  base: '/varnelshopscommercews/v2/{site}/{language}',
  address: 'TODO',
  calls: {
    'POST /users/{userId}/carts': {
      about: 'TODO',
      sends: 'oldCartId, toMergeCartGuid',
      reads: 'code, guid',
    },
    'GET /users/{userId}/carts/{cart}': {
      about: 'TODO',
      sends: 'guid, opt',
      reads: 'Cart',
    },
    'DELETE /users/{userId}/carts/{cart}': {
      about: 'TODO',
    },
    'POST /users/{userId}/carts/{cart}/entries': {
      about: 'TODO',
      sends: 'code, guid, opt, qty',
      reads: 'entry Entry, quantity, totalQuantity, statusCode',
    },
    'PUT /users/{userId}/carts/{cart}/entries/{entry}': {
      about: 'TODO',
      sends: 'guid, qty',
    },
    'DELETE /users/{userId}/carts/{cart}/entries/{entry}': {
      about: 'TODO',
      sends: 'guid, quantity',
    },
    'POST /users/{userId}/carts/{cart}/removeentries': {
      about: 'TODO',
      sends: 'guid, entryNumbers',
    },
    'POST /users/{userId}/carts/{cart}/addProductsToCart': {
      about: 'TODO',
      sends: 'guid, isProductReference, addToCartProductData { productCode, quantity }',
      reads: 'statusCode',
    },
    'POST /users/{userId}/carts/{cart}/vouchers': {
      about: 'TODO',
      sends: 'guid, voucherId',
      reads: 'Cart',
    },
    'DELETE /users/{userId}/carts/{cart}/vouchers/{voucher}': {
      about: 'TODO',
      sends: 'guid',
      reads: 'Cart',
    },
    'GET /users/{userId}/carts/{cart}/ovantipoints': {
      about: 'TODO',
      sends: 'guid',
      reads: 'totalLoyaltyPoints',
    },
    'GET /users/{userId}/carts/{cart}/internationalshippable': {
      about: 'TODO',
      sends: 'guid',
      reads: 'products',
    },
    'GET /giftcard/{product}': {
      about: 'TODO',
      reads:
        'code, id, baseProduct, baseProductPK, colorVariantCode, name, url, productURL, color, brand { name, code }, concept { code, name }, categories { code, name, url }, pdpCategories { code, name, url, imageFormat }, breadcrumb { code, name, url }, itemType, images { format, url }, galleryImages { index, images { format, url } }, summary, description, featureModule, keyBenefits, averageRating, numberOfReviews, reviewSummary { oneStartRatingCount, twoStartRatingCount, threeStartRatingCount, fourStartRatingCount, fiveStartRatingCount, totalReview }, reviews { id, headline, comment, rating, principalName, displayDate, reviewUsefulCount, reviewTotalCount }, sizeGuideCode, conceptDelivery, returnable, isClickCollectEligible, productUSPMessage { assemblyProvided, assemblyRequired, warranty }, bundleCalculation, extraProductDetails { dimensions }, extendedProductsReferences, isPreCheckOutViewRequired, variantType, variants { code, color, colorImageUrl, isSelected }, potentialPromotions { code, title, promotionType, browseUrl }, egiftCardSkinCode, EGiftCardDenominations { denomination Price, productCode }',
    },
    'GET /giftcard/{product}/denominations': {
      about: 'TODO',
      reads: 'denominations { denomination Price, productCode }',
    },
    'GET /users/{userId}/initGiftCardCart': {
      about: 'TODO',
      reads: 'cartId',
    },
    'GET /users/{userId}/carts/{cart}/giftCardCartDetails': {
      about: 'TODO',
      reads:
        'giftCardEntries { recipientName, recipientEmail, message, basePrice Price, skinCode, cartEntryNumber, fulfillmentStatus }, subTotal Price, totalPrice Price, giftCardCartEntryLimit, totalUnitCount, totalCashback, isOvantiPay',
    },
    'POST /users/{userId}/carts/{cart}/addGiftCard': {
      about: 'TODO',
      sends: 'productCode, skinCode, recipientName, recipientEmail, message',
    },
    'PATCH /users/{userId}/carts/{cart}/giftCardEntries/{entry}': {
      about: 'TODO',
      sends: 'message, productCode, recipientEmail, recipientName, skinCode',
    },
    'DELETE /users/{userId}/carts/{cart}/giftCardEntries/{entry}': {
      about: 'TODO',
    },
    'GET /users/{userId}/carts/{cart}/billingdetails': {
      about: 'TODO',
      sends: 'guid',
      reads: 'Answer',
    },
    'POST /users/{userId}/carts/{cart}/paymode': {
      about: 'TODO',
      sends: 'cardBinNumber, guid, payMode, paymentInfoId',
      reads:
        'status, cart Cart, installmentData { emiBankDetails { emiPartnerBankList EmiPartnerBankList }, installmentDetails { issuerCode, plans Plan } }, message',
    },
    'POST /users/{userId}/carts/{cart}/postBillingSavedCard': {
      about: 'TODO',
      sends: 'cvvNumber, numberOfInstallments?, paymentInfoId, planCode?',
      reads: 'Answer',
    },
    'POST /users/{userId}/carts/{cart}/selectWallet': {
      about: 'TODO',
      sends: 'guid, isSelected',
      reads: 'Answer',
    },
    'POST /users/{userId}/carts/{cart}/giftcards': {
      about: 'TODO',
      sends: 'guid, cardNumber, pin',
      reads: 'Cart',
    },
    'DELETE /users/{userId}/carts/{cart}/giftcards': {
      about: 'TODO',
      sends: 'guid, appId, giftCardPId',
      reads: 'Cart',
    },
    'GET /users/{userId}/carts/{cart}/cardbinpromotion': {
      about: 'TODO',
      sends: 'cardBinNumber, guid, lastFourDigits',
      reads:
        'cart Cart, installmentData { emiBankDetails { emiPartnerBankList EmiPartnerBankList }, installmentDetails { issuerCode, plans Plan } }',
    },
    'GET /users/{userId}/carts/{cart}/cardgateway': {
      about: 'TODO',
    },
    'POST /users/{userId}/loyalty/redeemPoints': {
      about: 'TODO',
      sends: 'cartId, points',
      reads: 'Cart',
    },
    'GET /users/{userId}/charitydonation': {
      about: 'TODO',
      reads: 'pk, name, headLine, logo, descriptionLink, prices Price',
    },
    'POST /users/{userId}/charitydonation': {
      about: 'TODO',
      sends: 'partnerPk, price, isSelected, cartId',
      reads: 'cart Cart',
    },
    'POST /users/{userId}/buynow-add': {
      about: 'TODO',
      sends: 'code, qty',
      reads: 'qrtBillingPageData QrtBillingPageData',
    },
    'GET /users/{userId}/carts/{cart}/shippingdetails': {
      about: 'TODO',
      sends: 'country, deliveryMode, guid',
      reads: 'QrtBillingPageData',
    },
    'POST /users/{userId}/carts/{cart}/deliverymode': {
      about: 'TODO',
      sends: 'guid, isClickCollect, slot, speed',
      reads: 'status, cart Cart, deliveryEstimateMessage',
    },
    'GET /users/{userId}/carts/{cart}/samedaycost': {
      about: 'TODO',
      sends: 'area, guid',
      reads: 'Price',
    },
    'GET /users/{userId}/carts/{cart}/slots': {
      about: 'TODO',
      sends: 'area, guid, region',
      reads: 'QrtDeliveryData',
    },
    'POST /users/{userId}/carts/{cart}/pickuppoint': {
      about: 'TODO',
      sends: 'guid, storeCode, stationId, serviceProvider',
      reads: 'deliveryEstimateData DeliveryEstimateData',
    },
    'POST /users/{userId}/carts/{cart}/ffslocation': {
      about: 'TODO',
      sends: 'areaCode, guid, isFFSArea',
      reads: 'deliveryEstimateData DeliveryEstimateData, entries { entryNumber, isFulfillFromStore }',
    },
    'GET /users/{userId}/carts/{cart}/deliveryestimate/{area}': {
      about: 'TODO',
      sends: 'guid',
      reads: 'DeliveryEstimateData',
    },
    'POST /users/{userId}/carts/{cart}/tabbyprescore': {
      about: 'TODO',
    },
    'POST /users/{userId}/carts/{cart}/billingdetails': {
      about: 'TODO',
      sends: 'country, guid, isOpt, samedayDeliverySelected, walletSelected, ShippingAddress',
      reads: 'Answer',
    },
    'POST /users/{userId}/carts/{cart}/clickcollect': {
      about: 'TODO',
      sends:
        'country, guid, isOpt, walletSelected, customerName, mobileNumber, email, storeCode, defaultPOS, collectionSelected',
      reads: 'Answer',
    },
    'GET /users/{userId}/paymentdetails': {
      about: 'TODO',
      reads: 'payments CreditCardPaymentInfo',
    },
    'DELETE /users/{userId}/paymentdetails/{id}': {
      about: 'TODO',
    },
    'POST /users/{userId}/setDefaultPayment/{id}': {
      about: 'TODO',
      reads: 'payments CreditCardPaymentInfo',
    },
  },
  records: {
    Cart: 'code, guid, totalUnitCount, subTotal Price, totalPrice Price, entries Entry, productDiscounts Price, deliveryCost Price, deliveryMode DeliveryMode, conceptSpecificCalculatedDeliveryCost ConceptSpecificCalculatedDeliveryCost, freeShippingAmount, remainAmtToFreeShipNonGDMS, appliedVoucherCodes, appliedVouchersInfo AppliedVouchersInfo, maxAllowedVouchers, isVoucherCardVisible, hasPromotionApplied, thresholdValueForQualifyingTrxn, thresholdPercentageForCartUpsell, totalCashback, totalPriceInUSD { currencyIso, value }, paymentCost Price, paymentMode { code }, isAmountAvailableForGiftCardRedemption, installmentEligibleData InstallmentEligibleData, totalWalletRedeemAmount Price, availableWalletFundAmount Price, walletMaxRedeemableAmount Price, loyaltyDiscount Price, appliedOrderPromotions AppliedOrderPromotion, donation Price, isCrossBorderTransaction, tabbyEmiData TabbyEmiData, tamaraEmiData TabbyEmiData, totalLoyaltyPoints, paymentInfo { id }, appliedGiftCards { giftCards GiftCard }, deliveryEstimateData DeliveryEstimateData, deliveryAddress DeliveryAddress',
    Price: 'currencyIso, formattedValue, priceType, value, was_price?',
    Entry:
      'entryNumber, quantity, updateable, basePrice Price, totalPrice Price, estimatedDelivery, estimatedDeliveryDate, isFulfillFromStore, promotionApplied, potentialPromotion, productPromoMsg, product Product, deliveryPointOfService DeliveryPointOfService, fullName, email, note',
    Product:
      'code, baseProduct, baseProductPK, itemType, colorVariantCode, name, url, brand { name, code }, concept { code, name }, images { format, url }, price Price, basePrice Price, productVariantColor, productVariantSize, stock Stock, threshold, conceptDelivery, isInternationalShippable, isProductNonReturnable, vendor Vendor',
    Stock: 'stockLevel, isOutOfStock, stockLevelStatus',
    Vendor: 'type, code, name',
    DeliveryPointOfService:
      'id, name, displayName, rmsStoreCode, locationNumber, address Address, geoPoint { latitude, longitude }, workingHours, phone, pickupDirections, isWarehouse, isDefault',
    Address:
      'id, formattedAddress, addressLine1, country { isocode }, region { isocode, name }, area { code, name }, town, stateProvinceRegion, latitude, longitude',
    DeliveryMode: 'code, name, deliveryCost Price',
    ConceptSpecificCalculatedDeliveryCost: 'chargedConcept, deliveryType, deliveryCost Price',
    AppliedVouchersInfo: 'voucherCode, name, appliedValue Price, freeShipping, furnitureFreeShipping',
    InstallmentEligibleData: 'cartEligibility, emiEnabled, minimumThreshold',
    AppliedOrderPromotion:
      'promotion { promotionType, title }, consumedEntries { orderEntryNumber }, discount Price',
    TabbyEmiData: 'eligible, priceData Price, installmentsCount',
    GiftCard: 'id, cardNumber, amount Price',
    Answer:
      'cart Cart, selectedPayMode, availablePaymentModes AvailablePaymentMode, cardPromos { description, tooltipDescription }, installmentData { emiBankDetails { emiPartnerBankList EmiPartnerBankList }, installmentDetails { issuerCode, plans Plan } }, codCost Price, creditCardPaymentInfos CreditCardPaymentInfo, isWalletRedeemEligible, isClickCollect, isAmountAvailableForGiftCardRedemption, isCrossBorderTransaction, cartValidationResponse { globalErrors { statusCode, params } }, billingAddresses ShippingAddress',
    DeliveryEstimateData:
      'deliveryEstimateMessage, deliveryDate, remainingCutoffTimeInMinutes, outOfStockProducts { orderEntries Entry }',
    DeliveryAddress:
      'firstName, email, cellphone, id, line1, line2, area { code, name }, region { isocode, name }, country { isocode }',
    AvailablePaymentMode: 'code, enabled, lowerThreshold, threshold',
    EmiPartnerBankList: 'issuerCode, name, emiPlanList { emiPlans EmiPlan }',
    EmiPlan: 'tenureId, tenure, emiAmount { value }, rate',
    Plan: 'planCode?, numberOfInstallments?, installmentAmount?, interestRate?, processingFee?',
    CreditCardPaymentInfo:
      'id, accountHolderName, cardNumber, cardBinNumber, cardType { code }, expiryMonth, expiryYear, isExpired, defaultPayment, saved',
    QrtBillingPageData:
      'cart Cart, cartValidationResponse { globalErrors { statusCode, params } }, shippingAddress ShippingAddress, isHaveGdms, isFodelEnabled, isFodelCODAvailable, collectionPointPartnerDetails { url, appKey, country, collectionDeliveryCost Price, freeDeliveryThreshold Price }, isContactlessDeliveryApplicable, clickCollectData { clickCollectEligible, clickCollectSlotRequired, posList DeliveryPointOfService }, clickAndCollectCustomerData { customerName, email, mobileNumber }, cartEligibleForSamedayDelivery, qrtDeliveryData QrtDeliveryData, qrtDeliveryDataCNC QrtDeliveryData',
    ShippingAddress:
      'id, firstName, cellphone, line1, line2, landmark, postalCode, shortAddressCode, addressType, country { isocode, name }, region Region, area Area, latitude, longitude, defaultAddress, shippingAddress, billingAddress, tempAddress, tempAddressPK, email',
    Region: 'isocode, name, countryIso',
    Area: 'code, name, rmsStoreCode',
    QrtDeliveryData:
      'gdmsConcept, deliverySlots { concept, deliverySlots { date, calenderDate, dateForApi, deliveryPriority, deliveryCharges Price, slots { id, startTime, endTime } } }, customerReservedSlot, expressDeliveryCost { key, value Price }, isReschedule, courierDelivery, liteAssemblyRequired, unserviceableProducts',
  },
};
