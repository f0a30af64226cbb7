import type { Contract } from './Contract';

export const broadleafOrders: Contract = {
  title: 'Broadleaf: orders',
  service: 'broadleaf',
  base: '',
  address: 'TODO',
  calls: {
    'GET /api/ratings/products/{id}/ratings': {
      about: 'TODO',
      sends: 'forward, offset, size',
      reads:
        'content { id, productId, rating, title, reviewText?, nickName?, createdOn? }, totalElements?, last',
    },
    'GET /api/ratings/products/{id}/summary': {
      about: 'TODO',
      reads: 'averageRating, totalRatings?, ratingCounts?',
    },
    'GET /api/ratings/customers/{id}/ratings': {
      about: 'TODO',
    },
    'GET /api/customer/customers/{id}/store-purchases': {
      about: 'TODO',
      sends: 'brand, clientId, currentPage, lang',
      reads: 'orderHistoryDataList OrderHistoryDataList, pageNumber, totalOrderCount, totalPageCount',
    },
    'GET /api/customer/customers/{id}/store-purchases/brands': {
      about: 'TODO',
      sends: 'clientId, lang',
      reads: 'offlineConceptsData { name, value }',
    },
    'GET /api/customer/customers/{id}/store-purchases/feedback': {
      about: 'TODO',
    },
    'GET /api/customer/customers/{id}/store-purchases/{number}': {
      about: 'TODO',
      sends: 'clientId, lang',
      reads: 'OrderHistoryDataList',
    },
    'GET /api/customer/customers/{id}/store-purchases/{number}/receipt': {
      about: 'TODO',
      sends: 'clientId, lang',
      reads:
        'orderNumber, items { code, name, quantity, unitPrice, totalPrice, discounts }, storeDetails { concept, location, phoneNumber, storeTimings }, summary { totalQuantity, subtotal, tax }, paymentDetails { method, amount }',
    },
    'GET /api/checkout/orders/{order}/otp': {
      about: 'TODO',
      reads: 'success, errorCode, errorDetail',
    },
    'POST /api/checkout/orders/{order}/otp': {
      about: 'TODO',
      sends: 'otp',
      reads: 'success, errorCode, errorDetail',
    },
    'GET /api/order-operations/ratings': {
      about: 'TODO',
      sends: 'lang, type',
      reads:
        'infos { id, code, enable, name, subCategories { id, code, name, parts }, categoryInfo { fromRange, toRange, heading, type } }',
    },
    'POST /api/order-operations/ratings': {
      about: 'TODO',
      sends: 'orderId, fulfillmentId, score, categoryId, subCategoryId, comment',
      reads: 'status',
    },
    'GET /api/order-operations/help/topics': {
      about: 'TODO',
    },
    'GET /api/order-operations/help/answers/*': {
      about: 'TODO',
    },
    'POST /api/order-operations/help/feedback': {
      about: 'TODO',
    },
    'GET /api/order-operations/orders': {
      about: 'TODO',
      sends: 'months, offset, size',
      reads: 'content Content, totalElements?',
    },
    'GET /api/order-operations/orders/{order}': {
      about: 'TODO',
      reads: 'Content',
    },
    'POST /api/order-operations/cancel': {
      about: 'TODO',
      sends: 'cancelData CancelData, fulfillmentId, orderNo',
      reads: 'orderNo',
    },
    'POST /api/order-operations/refund-options': {
      about: 'TODO',
      sends: 'orderCode, isReturn, addressId, itemData CancelData, isHybrisOrder, userEmailID',
      reads:
        'refundOptionsEnabled, ovantiUser, currency, loyaltyStatus, refundOptions { mode, totalRefund, nonRefundablePromoVoucherAmount, loyaltyRefundAmount, deliveryCost }',
    },
    'POST /api/order-operations/return/{order}': {
      about: 'TODO',
      sends:
        'OrderId, isReturn, items { entryNumber, orderFulfillmentItemId, primaryReturnReason, secondaryReturnReason, returnType, expectedCondition, quantity, note }, itemData { entryNumber, sku, qty, reason, note, accountTransferRequested }, refundOptions { deliveryCost, totalLoyaltyRefundAmount, mode }, address { firstName, fullName, emailAddress, companyName, addressLine1, addressLine2, addressType, shortNationalAddress, postalCodeCustom, city, stateProvinceRegion, country, postalCode, regionAreaCode, phonePrimary { countryCode, phoneNumber }, phoneSecondary { countryCode, phoneNumber, extension }, phoneFax { countryCode, phoneNumber, extension }, isDefault, isActive }',
    },
    'GET /api/order-operations/return-status/{order}': {
      about: 'TODO',
      reads:
        'id, address { shortNationalAddress, postalCodeCustom }, shippingCharges { currency, amount }, internalAttributes { stageCode, statusKey, shortMessage, awb, deliveryEstimateMessage, productDetails { fulfillmentItemId, imageUrl, productName, quantity, price, productId, skuId, colour, size }, address { fullName, addressLine1, addressLine2, country, city, phonePrimaryCountryCode, phonePrimaryNumber? }, ovantiWalletAmount, pgRefundAmount, voucherAmount, refundSubtotal, refundTotal, nonRefundVoucherAmount, codNonRefundAmount }',
    },
    'POST /api/order-operations/gift-cards/{order}/{entry}/resend': {
      about: 'TODO',
      reads: 'success',
    },
    'GET /api/order-operations/cashback/{order}': {
      about: 'TODO',
    },
    'POST /api/order-operations/return-cancellation': {
      about: 'TODO',
      sends: 'returnId?',
    },
    'GET /api/customer/hybris-orders': {
      about: 'TODO',
      sends: 'email, lang',
      reads: 'orderHistoryDataList { code, placed, status, statusDisplay, total Price, orderData OrderData }',
    },
    'GET /api/customer/hybris-orders/{order}': {
      about: 'TODO',
      sends: 'email, lang',
      reads: 'OrderData',
    },
    'POST /api/customer/hybris-orders/{order}/cancelreturn': {
      about: 'TODO',
      sends:
        'addressId, email, isReturn, lang, returnCancelDataList { entryNumber, qty, reason, bundles, note }, refundMode',
      reads: 'orderNumber, returns, success, totalAmount Price',
    },
    'POST /api/customer/hybris-orders/{order}/refundoptions': {
      about: 'TODO',
      sends:
        'email, lang, orderCode, isReturn, itemData { entryNumber, qty, reason, bundles, note }, isHybrisOrder, userEmailID',
      reads:
        'refundOptionsEnabled, ovantiUser, currency, loyaltyStatus, refundOptions { mode, totalRefund, nonRefundablePromoVoucherAmount, loyaltyRefundAmount, deliveryCost }',
    },
  },
  records: {
    OrderHistoryDataList:
      'orderNumber, orderDateTime, storeName, location, concept, status, statusCode, currencyCode, totalQuantity, items { imageUrl, itemId, itemName, productId, isEcomItem }, amountDetails { amountDetailsList { key, value } }, tenderDetails { tenderDetailsList { key, value, keyId } }, ovantiDetails { ovantiDetailsList { key, value } }, footerData { storeTimingsValue, storeReturnInfo1, storeThankYouValue }',
    Content:
      'id, version, status, cartItems CartItem, fulfillmentGroups FulfillmentGroup, cartPricing { subtotal { amount, currency }, adjustmentsTotal { amount, currency }, fulfillmentTotal { amount, currency }, total { amount, currency } }, actualCartTotal { amount, currency }, offerCodes, adjustments, cartAlerts, giftCardList { id, giftCardNumber, amountUsed { amount, currency } }, loyaltyPoints, attributes Attribute2, internalAttributes { paymentCardBins, isRegisteredEmail, isCBCCUser, LOYALTY_TIER_DETAILS LOYALTY_TIER_DETAILS }, totalPriceInUSD { amount, currency }, dcnVoucherList, loyaltyRedeemedPointsAmount { amount, currency }, orderNumber, orderId, submitDate, customerRef { customerId, fullName }, isCod, isOtpRequiredForOrder, isVerifyingPayemnt, orderFulfilments OrderFulfilment, paymentInfo { id, type, gatewayType, amount, cardNumber }, cancelReasons { reasonCodes { code, value } }, returnReasons { reasonCodes { code, value } }, refundOptionsEnabled, countOfReturnRequests, thresholdValueForQualifyingTrxn, refundData RefundData, storeCreditAmount { amount, currency }, creditAccountNumber, clickCollectVoucherDetails { offerDiscount, validity }',
    CartItem:
      'id, sku, productId, name, quantity, unitPrice { amount, currency }, total { amount, currency }, imageAsset { contentUrl }, itemAdjustments { amount { amount, currency }, itemAdjustmentQuantity, offerRef { id, name } }, globalConfigErrors, attributes Attribute, internalAttributes InternalAttribute, dependentCartItems, variantId, attributeChoices { Color { label, value }, Size { label, value } }, potentialPromotion',
    Attribute:
      'maximumThreshold, eligibleForPickup, eligibleForStandard, totalBasePrice, codCategoryRestrictedItem, isCrestleProduct, isProductNonReturnable, brand',
    InternalAttribute:
      'concept, colour, productType, inventoryType, inventoryCheckStrategy, stock, conceptDelivery, ITEM_TYPE, isFFSEnabled, vendor { type, code, name }, vendorType',
    FulfillmentGroup:
      'referenceNumber, type, fulfillmentOption { name, description }, totalFulfillmentPrice { amount, currency }, address Address, attributes { addressRefId, paymentMode, COD_STATUS }, adjustments, fulfillmentItems { cartItemId, quantity, internalAttributes { isFFSEnabled } }, inventoryLocationReference',
    Address:
      'emailAddress, addressLine1, addressLine2, blockNumber, addressType, postalCodeCustom, shortNationalAddress, landmark, latitude, longitude, id, fullName, phonePrimary { countryCode, phoneNumber }, city, stateProvinceRegion, regionCode, regionAreaCode, postalCode, country, additionalAttributes { areaCode }, name, timing, lat, lng',
    Attribute2:
      'addressRefId, thresholdValueForQualifyingTrxn, thresholdPercentageForCartUpsell, total_future_credit_amount { amount, currency }, codThresholdAmount, codCategoryRestrictedItemCount, codCharge?, bnplInstallmentsInfo { tabby { eligible, lower_threshold, upper_threshold } }, location_id',
    LOYALTY_TIER_DETAILS:
      'tierStatus, nextTierName, lastTierEvaluateDate, isCBCCUser, pendingTranxCount, processedTranxCount, basePoints, totalPoints, bonusPoints',
    OrderFulfilment:
      'fulfillmentID, status, fromStore?, entries { id, orderItemId, cancellable, returnable, maximumReturnableQuantity, quantity, returnStatus?, orderEntry { entryNumber, product { code }, status { code } }, openQuantity? }, estimatedDeliveryDate, deliveryEstimateMessage, deliveryTime, isNpsRatingCompleted, trackingID, trackingURL, actualDeliveryDate, code, progressStatus, statusDisplay, clickCollect',
    RefundData:
      'totalRefundAmount Price, myCreditAmount Price, refundVoucherAmount Price, pgRefundAmount Price, pgRefundMode',
    Price: 'currencyIso, formattedValue, priceType, value, was_price?',
    CancelData:
      'entryNumber, qty, reason, bundles, sku, note, fulfillmentItemId, orderItemId, accountTransferRequested',
    OrderData:
      'code, guid, totalUnitCount, entries Entry, subTotal Price, productDiscounts Price, totalPrice Price, deliveryMode { code, name, deliveryCost Price }, conceptSpecificCalculatedDeliveryCost { chargedConcept, deliveryType, deliveryCost Price }, freeShippingAmount, appliedVoucherCodes, appliedVouchersInfo { voucherCode, name, appliedValue Price, freeShipping, furnitureFreeShipping }, maxAllowedVouchers, isVoucherCardVisible, hasPromotionApplied, totalLoyaltyPoints, thresholdValueForQualifyingTrxn, thresholdPercentageForCartUpsell, totalCashback, totalPriceInUSD { currencyIso, value }, paymentCost Price, paymentMode { code }, paymentInfo { cardNumber }, isAmountAvailableForGiftCardRedemption, installmentEligibleData { cartEligibility, emiEnabled, minimumThreshold }, totalWalletRedeemAmount Price, availableWalletFundAmount Price, walletMaxRedeemableAmount Price, loyaltyDiscount Price, appliedOrderPromotions { promotion { promotionType }, consumedEntries { orderEntryNumber } }, donation Price, isCrossBorderTransaction, tabbyEmiData { eligible, priceData Price, installmentsCount }, orderId, created, email, emailId, guestCustomer, newCustomerForSite, newCustomerOverall, cartType, clickCollect, site, isCollectionOrder, samedayDeliveryOrder, isCod, isOtpRequiredForOrder, isVerifyingPayemnt, progressStatus, deliveryAddress DeliveryAddress, user { name, displayUid }, consignments OrderFulfilment, cancelReasons { reasonCodes { code, value } }, returnReasons { reasonCodes { code, value } }, refundOptionsEnabled, countOfReturnRequests, cashbackInfo { cashbackAmount, statusCode }, loyaltyMemberData LoyaltyMemberData, totalLoyaltyBasePoints, totalLoyaltyBonusPoints, deliveryCost Price, remainAmtToFreeShipNonGDMS, refundData RefundData, isClickCollectVoucherDetails { offerDiscount, validity }, deliveryPointOfService DeliveryPointOfService',
    Entry:
      'entryNumber, quantity, updateable, basePrice Price, totalPrice Price, estimatedDelivery, estimatedDeliveryDate, isFulfillFromStore, promotionApplied, potentialPromotion, productPromoMsg, product Product, status { code }, deliveryPointOfService DeliveryPointOfService',
    Product:
      'code, baseProduct, baseProductPK, itemType, colorVariantCode, name, url, brand { name, code }, concept { code, name }, images { format, url }, price Price, basePrice Price, productVariantColor, productVariantSize, stock { stockLevel, isOutOfStock, stockLevelStatus }, threshold, conceptDelivery, isInternationalShippable, isProductNonReturnable, vendor { type, code, name }',
    DeliveryPointOfService:
      'id, name, displayName, rmsStoreCode, locationNumber, address Address2, geoPoint { latitude, longitude }, workingHours, phone, pickupDirections, isWarehouse',
    Address2:
      'id, formattedAddress, addressLine1, country { isocode }, region { isocode, name }, area { code, name }, town, stateProvinceRegion, latitude, longitude',
    DeliveryAddress:
      'firstName, email, cellphone, id, line1, line2, area { code, name }, region { isocode, name }, country { isocode }',
    LoyaltyMemberData:
      'active, cardNumber, displayName, firstName, emailId, mobileNumber, memberLinkingStatus, memberStatus, accountEnquiryStatus, loyaltyLinkingMode, loyaltyVerificationMode, verifiedUser, message, result, okToAccrue, okToRedeem, pointsAvailable, pendingPoints, conversionRate, loyaltyPointsValue Price, maximumRedeemablePoints, tierStatus, userTier, nextTierName, tierActivity, tierForMessageDisplay, processedTranxCount, pendingTranxCount, tierStartDate, tierExpiryDate, lastTierEvaluateDate, tierOnboardFlag, isTierBenefitEnabled, isCBCCUser',
  },
};
