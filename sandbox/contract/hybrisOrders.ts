import type { Contract } from './Contract';

export const hybrisOrders: Contract = {
  title: 'Hybris: orders',
  service: 'commerce',
  base: '/varnelshopscommercews/v2/{site}/{language}',
  address: 'TODO',
  calls: {
    'GET /users/{userId}/productreviews': {
      about: 'TODO',
    },
    'POST /users/{userId}/productreviews': {
      about: 'TODO',
      sends: 'productCode, comment, rating',
    },
    'POST /users/{userId}/orders': {
      about: 'TODO',
      sends:
        'cartId, guid, paymentMode, notifDeviceId, subscribeNewsLetter, cvv, applePayPaymentInfo { applePayPaymentInfo { token { paymentData { data, signature, version, header { ephemeralPublicKey, publicKeyHash, transactionId } }, paymentMethod { displayName, network, type } } } }',
      reads:
        'order Order, isClickCollect, isCrossBorderTransaction, cartValidationResponse { globalErrors { statusCode, params }, cartEntryErrors, authorizationResult { paymentStatus } }',
    },
    'GET /users/{userId}/storePurchases': {
      about: 'TODO',
      sends: 'brand, currentPage',
      reads: 'orderHistoryDataList OrderHistoryDataList, pageNumber, totalOrderCount, totalPageCount',
    },
    'GET /users/{userId}/storePurchases/concepts': {
      about: 'TODO',
      reads: 'offlineConceptsData { name, value }',
    },
    'GET /users/{userId}/storePurchases/{number}': {
      about: 'TODO',
      reads: 'OrderHistoryDataList',
    },
    'POST /users/{userId}/orders/{order}/verify/mobile/otp': {
      about: 'TODO',
      sends: 'mobileNumber',
      reads: 'status, resendExpiryCounterInSeconds',
    },
    'POST /users/{userId}/orders/{order}/verify/mobile/verifyOtp': {
      about: 'TODO',
      sends: 'mobileNumber, otp',
      reads: 'status',
    },
    'GET /users/{userId}/orders': {
      about: 'TODO',
      sends: 'currentPage, orderRefineCode, pageSize',
      reads: 'orderHistoryDataList { code, placed, status, statusDisplay, total Price, orderData Order }',
    },
    'GET /users/{userId}/orders/{order}': {
      about: 'TODO',
      reads: 'Order',
    },
    'GET /users/{userId}/orders/{order}/returns': {
      about: 'TODO',
      reads:
        'orderCode, returnDetails { rma, trackingID, cancelEligible, refundSubTotal Price, refundProcessedDate, entries Entry, returnStatusAndMessage { returnStage, returnStatusMessage, returnPromiseMessage, returnDiscriptionMessage, returnDescriptionShortMessage, returnDescriptionDetailsMessage }, refundData { totalRefundAmount Price, pgRefundAmount Price, pgRefundMode, myCreditAmount Price, notRefundedVoucherAmount Price }, returnPickupAddresses { firstName, formattedAddress, phoneNumber } }',
    },
    'POST /users/{userId}/orders/{order}/refundoptions': {
      about: 'TODO',
      sends: 'isReturn, addressId, isReturn, orderCode, itemData { entryNumber, qty, reason, bundles, note }',
      reads:
        'refundOptionsEnabled, ovantiUser, currency, loyaltyStatus, refundOptions { mode, totalRefund, nonRefundablePromoVoucherAmount, loyaltyRefundAmount, deliveryCost }',
    },
    'POST /users/{userId}/orders/{order}/cancelreturn': {
      about: 'TODO',
      sends:
        'addressId, isReturn, returnCancelDataList { entryNumber, qty, reason, bundles { entryNumber, qty, reason }, note }, refundMode',
      reads: 'orderNumber, returns, success, totalAmount Price',
    },
    'POST /users/{userId}/orders/{order}/giftcards/{entry}/resend': {
      about: 'TODO',
      reads: 'status',
    },
    'POST /users/{userId}/returns/{rma}/cancel': {
      about: 'TODO',
      reads: 'status',
    },
    'GET /users/{userId}/nps': {
      about: 'TODO',
      sends: 'type',
      reads:
        'infos { fromRange, toRange, heading, categories { code, name, subcategories { code, name, parts } } }',
    },
    'POST /users/{userId}/nps': {
      about: 'TODO',
      sends: 'orderCode, consignmentCode, rating, categoryCode, subCategoryCode?, comment',
      reads: 'status',
    },
    'GET /users/{userId}/orderreviews': {
      about: 'TODO',
      sends: 'orderId',
      reads: 'product { code }, rating, comment',
    },
  },
  records: {
    Order:
      'code, guid, totalUnitCount, entries Entry, subTotal Price, productDiscounts Price, totalPrice Price, deliveryCost Price, deliveryMode { code, name, deliveryCost Price }, conceptSpecificCalculatedDeliveryCost { chargedConcept, deliveryType, deliveryCost Price }, freeShippingAmount, remainAmtToFreeShipNonGDMS, appliedVoucherCodes, appliedVouchersInfo { voucherCode, name, appliedValue Price, freeShipping, furnitureFreeShipping }, maxAllowedVouchers, isVoucherCardVisible, hasPromotionApplied, totalLoyaltyPoints, thresholdValueForQualifyingTrxn, thresholdPercentageForCartUpsell, totalCashback, totalPriceInUSD { currencyIso, value }, paymentCost Price, paymentMode { code }, isAmountAvailableForGiftCardRedemption, installmentEligibleData { cartEligibility, emiEnabled, minimumThreshold }, totalWalletRedeemAmount Price, availableWalletFundAmount Price, walletMaxRedeemableAmount Price, loyaltyDiscount Price, appliedOrderPromotions { promotion { promotionType, title }, discount Price, consumedEntries { orderEntryNumber } }, donation Price, isCrossBorderTransaction, tabbyEmiData TabbyEmiData, tamaraEmiData TabbyEmiData, orderId, created, email, emailId, guestCustomer, newCustomerForSite, newCustomerOverall, cartType, clickCollect, site, isCollectionOrder, samedayDeliveryOrder, isCod, isOtpRequiredForOrder, isVerifyingPayemnt, progressStatus, deliveryAddress DeliveryAddress, user { name, displayUid }, consignments Consignment, cancelReasons { reasonCodes { code, value } }, returnReasons { reasonCodes { code, value } }, refundOptionsEnabled, countOfReturnRequests, loyaltyMemberData LoyaltyMemberData, totalLoyaltyBasePoints, totalLoyaltyBonusPoints, paymentInfo { cardNumber }, appliedGiftCards { giftCards { id, cardNumber, amount Price } }, isClickCollectVoucherDetails { offerDiscount, validity }, deliveryPointOfService DeliveryPointOfService, cashbackInfo { cashbackAmount, statusCode }, refundData { totalRefundAmount Price, myCreditAmount Price, refundVoucherAmount Price, pgRefundAmount Price, pgRefundMode }',
    Entry:
      'entryNumber, quantity, updateable, basePrice Price, totalPrice Price, estimatedDelivery, estimatedDeliveryDate, isFulfillFromStore, promotionApplied, potentialPromotion, productPromoMsg, product Product, status { code }, deliveryPointOfService DeliveryPointOfService, entries Entry, multiProductPromotion, productPromoDescription',
    Price: 'currencyIso, formattedValue, priceType, value, was_price?',
    Product:
      'code, baseProduct, baseProductPK, itemType, colorVariantCode, name, url, brand { name, code }, concept { code, name }, images { format, url }, price Price, basePrice Price, productVariantColor, productVariantSize, stock Stock, threshold, conceptDelivery, isInternationalShippable, isProductNonReturnable, vendor { type, code, name }',
    Stock: 'stockLevel, isOutOfStock, stockLevelStatus',
    DeliveryPointOfService:
      'id, name, displayName, rmsStoreCode, locationNumber, address Address, geoPoint { latitude, longitude }, workingHours, phone, pickupDirections, isWarehouse',
    Address:
      'id, formattedAddress, addressLine1, country { isocode }, region { isocode, name }, area { code, name }, town, stateProvinceRegion, latitude, longitude',
    TabbyEmiData: 'eligible, priceData Price, installmentsCount',
    DeliveryAddress:
      'firstName, email, cellphone, id, line1, line2, area { code, name }, region { isocode, name }, country { isocode }',
    Consignment:
      'code, progressStatus, statusDisplay, clickCollect, fromStore?, entries { orderEntry { entryNumber, product { code }, status { code } }, openQuantity?, quantity }, estimatedDeliveryDate, deliveryEstimateMessage, deliveryTime, isNpsRatingCompleted, giftCardStatus?, trackingID, trackingURL, actualDeliveryDate',
    LoyaltyMemberData:
      'active, cardNumber, displayName, firstName, emailId, mobileNumber, memberLinkingStatus, memberStatus, accountEnquiryStatus, loyaltyLinkingMode, loyaltyVerificationMode, verifiedUser, message, result, okToAccrue, okToRedeem, pointsAvailable, pendingPoints, conversionRate, loyaltyPointsValue Price, maximumRedeemablePoints, tierStatus, userTier, nextTierName, tierActivity, tierForMessageDisplay, processedTranxCount, pendingTranxCount, tierStartDate, tierExpiryDate, lastTierEvaluateDate, tierOnboardFlag, isTierBenefitEnabled, isCBCCUser',
    OrderHistoryDataList:
      'orderNumber, orderDateTime, storeName, location, concept, status, statusCode, currencyCode, totalQuantity, items { imageUrl, itemId, itemName, productId, isEcomItem }, amountDetails { amountDetailsList { key, value } }, tenderDetails { tenderDetailsList { key, value, keyId } }, ovantiDetails { ovantiDetailsList { key, value } }, footerData { storeTimingsValue, storeReturnInfo1, storeThankYouValue }',
  },
};
