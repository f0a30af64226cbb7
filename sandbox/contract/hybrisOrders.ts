import type { Contract } from './Contract';

export const hybrisOrders: Contract = {
  title: 'Hybris: orders',
  service: 'commerce',
  base: '/varnelshopscommercews/v2/{site}/{language}',
  address: 'the build value `API_BASE_URL`',
  notes: [
    'After an order is sent, the `paymentStatus` FORWARD means that the payment goes on at a bank: on the page in `encodedHtml`, else at `redirectURL` if `isRedirectURL` is true. With SUCCESS the order is placed.',
    'The `code` in the `status` of a line says what was done with it, and what can be done: see `src/features/orders/models/lineStatus.ts`.',
    'Words for the state of orders and parcels: `MEANINGS` in `src/features/orders/models/orderState.ts`.',
    'A bank’s page leads back to one of the addresses that a card gateway may lead to: see [Card gateways](#card-gateways). The page there has the `cartValidationResponse` of this chapter’s first call, and may have its `order`.',
    'If the answer to an order is lost, the app reads the cart. The CartError "notFound" means that it was ordered; a cart that can still be read was not.',
    'In the list of orders, `currentPage` begins at 1, in that of store purchases at 0. The `orderRefineCode` 240 asks for all. Only an empty page ends the list of orders.',
    'A line of an order can only be cancelled or returned if the order tells its `entryNumber`.',
    'Refunds: a `mode` with “ovanti” is the shopper’s wallet, and so is one with “wallet” unless it paid the order. MY_CREDIT is the shop’s credit. Of the others, the order’s own way to pay comes first. `refundMode` sends the chosen one. A bundle has no `entryNumber` or `qty` of its own, only its `bundles[]` have.',
    'The `returnStage` of a return is 1 to 4 while it goes on, and 5 once it was stopped.',
  ],
  questions: [
    'How long may it take until a placed order can be read and is listed, and until an order shows its cancellations, returns and entered code? For 10 minutes, the app adds what this phone has done.',
    'Is an order refused if its delivery time was taken meanwhile?',
    'Can an order be refused after the bank has taken the amount, for instance because goods have sold out? The app then says that the shopper gets it back.',
    'What does `refundoptions` answer for an order that was paid in cash? Without any option, or after a refusal, the app offers the shop’s credit, and with `refundOptionsEnabled` false it sends the return without a destination.',
    'Is `total` in that list the whole cost of an order, as the app shows it, or what was left after wallet, points and gift cards?',
    'Which fields of an order have its gift cards, codes and discounts? The app reads the same fields as in a cart. Where they are missing, an order’s page shows what was charged, and the `total` from the list; before the shopper has opened that list, no total.',
    'Does an order’s total stay the same when a part of it is cancelled? The app expects so, and subtracts the price of that part to show what must be paid on delivery.',
    'Can some pieces of a line be cancelled or returned, as the app’s `qty` says? Which field then tells how many more can be?',
    'Which field of an order has the reference numbers of a payment through KNET?',
    'Which field says that the pick-up of a return has failed? The app knows it only by words such as "failed" or "not picked up" in the `returnStatusMessage`, or by "تعذّر" or "فشل".',
  ],
  calls: {
    'POST /users/{userId}/orders?': {
      about: 'Places an order',
      json: 'cartId?, guid?, paymentMode?, cvv, subscribeNewsLetter, notifDeviceId?, bankName?, qrtInstallmentInfoData? { planCode? }, applePayPaymentInfo? { applePayPaymentInfo { token { paymentData, paymentMethod } } }',
      reads:
        'order Order, isCrossBorderTransaction, deliveryEstimateMessage, thresholdValueForQualifyingTrxn, cartValidationResponse { globalErrors[] { statusCode, params[] }, cartEntryErrors[] { value { addedProductCode } }, authorizationResult { paymentStatus, encodedHtml, isRedirectURL, redirectURL } }',
    },
    'GET /users/{userId}/orders?': {
      about:
        'Orders, newest first. `orderRefineCode` is the number of past months. The `orderData` may be short: `code`, `entries`, `estimatedDeliveryDate`, `clickCollect` and `statusDisplay` are enough',
      query: 'currentPage, pageSize, orderRefineCode',
      reads: 'orderHistoryDataList[] { code, placed, status, statusDisplay, total Price, orderData Order }',
    },
    'GET /users/{userId}/orders/{order}?': { about: 'An order', reads: 'Order' },
    'POST /users/{userId}/orders/{order}/verify/mobile/otp?': {
      about: 'Sends the code that confirms an order paid in cash',
      form: 'mobileNumber?',
      reads: 'status, resendExpiryCounterInSeconds',
    },
    'POST /users/{userId}/orders/{order}/verify/mobile/verifyOtp?': {
      about: 'Checks that code',
      form: 'mobileNumber?, otp?',
      reads: 'status',
    },
    'POST /users/{userId}/orders/{order}/refundoptions?': {
      about: 'Where the money of a return can go',
      query: 'isReturn',
      json: 'orderCode, isReturn, addressId, itemData[] { entryNumber, qty, reason, note, bundles[] BundlePart }',
      reads:
        'refundOptionsEnabled, ovantiUser, loyaltyStatus, refundOptions[] { mode, totalRefund, nonRefundablePromoVoucherAmount, loyaltyRefundAmount, deliveryCost, refundDeliveryCost, refundPaymentCost }',
    },
    'POST /users/{userId}/orders/{order}/cancelreturn?': {
      about: 'Cancels or returns lines',
      query: 'isReturn, addressId',
      json: 'refundMode, returnCancelDataList[] { entryNumber, qty, reason, note, bundles[] BundlePart }',
      reads: 'success',
    },
    'GET /users/{userId}/orders/{order}/returns?': {
      about: 'The returns of an order',
      reads:
        'returnDetails[] { rma, trackingID, cancelEligible, entries[] OrderLine, refundSubTotal Price, refundProcessedDate, refundData Refund, returnPickupAddresses { firstName, shortAddressCode, formattedAddress, phoneNumber }, returnStatusAndMessage { returnStage, returnStatusMessage, returnPromiseMessage, returnDiscriptionMessage, returnDescriptionShortMessage, returnDescriptionDetailsMessage } }',
    },
    'POST /users/{userId}/returns/{rma}/cancel?': { about: 'Cancels a return', reads: 'status' },
    'POST /users/{userId}/orders/{order}/giftcards/{entry}/resend?': {
      about: 'Sends gift cards again whose e-mail has not arrived',
      reads: 'status',
    },
    'GET /users/{userId}/nps?': {
      about: 'Reasons for a rating of the delivery, by score',
      query: 'type',
      reads:
        'infos[] { fromRange, toRange, heading, categories[] { code, name, subcategories[] { code, name } } }',
    },
    'POST /users/{userId}/nps?': {
      about: 'Rates the delivery of a parcel, or of a whole order',
      json: 'orderCode?, consignmentCode?, rating?, categoryCode?, subCategoryCode?, comment?',
      reads: 'status',
    },
    'GET /users/{userId}/orderreviews?': {
      about: 'The shopper’s reviews of an order’s products',
      query: 'orderId?',
      reads: '[] product|productData { code }, rating?',
    },
    'GET /users/{userId}/productreviews?': {
      about: 'Bought products without a review',
      reads: 'productToReview[] { code?, name?, imageUrl? }',
    },
    'POST /users/{userId}/productreviews?': {
      about: 'Reviews a bought product',
      json: 'productCode?, rating?, comment?',
    },
    'GET /users/{userId}/storePurchases?': {
      about: 'Receipts of purchases in stores',
      query: 'accessToken, currentPage, brand',
      reads: 'orderHistoryDataList[] Receipt, pageNumber, totalOrderCount',
    },
    'GET /users/{userId}/storePurchases/concepts?': {
      about: 'Brands by which these receipts can be filtered',
      query: 'accessToken',
      reads: 'offlineConceptsData[] { name, value }',
    },
    'GET /users/{userId}/storePurchases/{number}?': { about: 'A receipt', reads: 'Receipt' },
  },
  records: {
    Order:
      'code, guid, created, site, cartType, emailId, guestCustomer, newCustomerForSite, newCustomerOverall, entries[] OrderLine, consignments[] Parcel, status, progressStatus, statusDisplay, estimatedDeliveryDate, clickCollect, isCollectionOrder, collectionPoint Store, deliveryAddress Address, samedayDeliveryOrder, isNextDay, isReschedule, customerReservedSlot[] { value { date, slot { startTime, endTime } } }, regionDeliveryEstimate|pincodeDeliveryEstimate, isOtpRequiredForOrder, isVerifyingPayemnt, subTotal Price, productDiscounts? Price, appliedVouchersInfo[]? { voucherCode|code, name, appliedValue Price, freeShipping, furnitureFreeShipping }, appliedOrderPromotions[]? OrderPromotion, deliveryCost Price, deliveryMode { code, name }, conceptSpecificCalculatedDeliveryCost[] { chargedConcept, deliveryType, deliveryCost Price }, donationAmount? Price, paymentCost Price, totalTax Price, totalPrice Price, totalPriceInUSD Price, paymentMode { code, name }, paymentInfo? { cardNumber }, paidWithCbcc, appliedGiftCards? { giftCards[] { id, cardNumber, amount Price } }, totalWalletRedeemAmount Price, loyaltyDiscount Price, applePayTransactionInfo? { transactionId, transactionReference, paymentStatus }, totalLoyaltyPoints|loyaltyPointsEarned, totalLoyaltyBasePoints, totalLoyaltyBonusPoints, isCrossBorderTransaction, thresholdValueForQualifyingTrxn, loyaltyMemberData Member, cashbackInfo { cashbackAmount, statusCode }, isClickCollectVoucherDetails { offerDiscount, validity }, applePassUrl, cancelReasons? { reasonCodes[] { code, value } }, returnReasons? { reasonCodes[] { code, value } }, refundOptionsEnabled, countOfReturnRequests, refundData Refund',
    OrderLine:
      'entryNumber, quantity, basePrice Price, totalPrice Price, status { code }, estimatedDelivery, estimatedDeliveryDate, isFulfillFromStore, deliveryPointOfService Store, promotionApplied, productPromoMsg, productPromoDescription, entries[] OrderLine, fullName, email, note, product Article',
    Parcel:
      'code, progressStatus|status, statusDisplay, clickCollect, entries[] { orderEntry { entryNumber, product { code }, status { code } }, quantity, openQuantity? }, estimatedDeliveryDate|deliveryEstimateDeliveryDate, deliveryEstimateMessage|estimatedDelivery, actualDeliveryDate, trackingURL, trackingID, isNpsRatingCompleted',
    Price: 'value, currencyIso, formattedValue',
    BundlePart: 'entryNumber, qty, reason',
    Refund:
      'totalRefundAmount Price, pgRefundMode, pgRefundAmount Price, myCreditAmount Price, refundVoucherAmount Price, voucherDetails[] { value Price }, notRefundedVoucherAmount Price, codNonRefundAmount Price, chargedDelivery Price, giftVoucherDeduction Price, cashRefundAmount Price, totalLoyaltyReversalAmount Price',
    Receipt:
      'orderNumber, orderDateTime, storeName, location, concept, status, statusCode, currencyCode, totalQuantity, items[] { itemId, itemName, imageUrl, productId, isEcomItem? }, amountDetails { amountDetailsList[] { key, value } }, tenderDetails { tenderDetailsList[] { key, value, keyId } }, ovantiDetails { ovantiDetailsList[] { key, value } }, footerData { storeTimings, storeTimingsValue, storeReturnInfo1, storeReturnInfo2, storeReturnInfo3, storeFullTnCInfo1, storeFullTnCInfo2, storeFullTnCInfo3, storeFullTnCInfo4, storeItemsPriceInfo, storeTnCInfo, storeThankYouInfo, storeThankYouValue }',
  },
};
