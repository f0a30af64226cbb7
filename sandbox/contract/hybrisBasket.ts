import type { Contract } from './Contract';

export const hybrisBasket: Contract = {
  title: 'Hybris: basket and payment',
  service: 'commerce',
  base: '/varnelshopscommercews/v2/{site}/{language}',
  address:
    "the build value `API_BASE_URL`. `{cart}` is the code of a member's cart and the guid of a guest's",
  notes: [
    'The query of a path with `/carts/{cart}` also has the `guid` of the cart, except in `postBillingSavedCard` and the calls for buying gift cards.',
    'The ways to pay have the codes of `src/features/orders/waysToPay.ts`, cash for instance COD_PAYMENT_MODE or COD. Paying in cash costs `paymentCost`.',
    'A `deliveryPriority` of "E" is an express day for large items, "N" an ordinary one. Its price comes with the day in `deliveryCharges`, or for all days of a kind in `normalDeliveryCost` and `expressDeliveryCost`, where `key` is `gdmsConcept`. If `newExpressDeliveryCostFlag` is true, an express day costs both.',
    'The `chargedConcept` NON_RBD stands for everything that couriers bring; any other code is the large items of that brand.',
    'The `promotionType` PAYMENT_MODE_CARD_PROMOTION is the discount of a card, WALLET_CASHBACK_PROMOTION brings cashback. The amount of an offer on the whole order is calculated from the total and the other amounts.',
    'A refusal may come with status 200: its code is the `statusCode` of `globalErrors`, one of `src/features/orders/paymentFailures.ts`. With product.outofstock.error.msg or product.discontinued.error.msg, `params` names the articles. Such an answer needs no `cart`.',
    'Nothing was added if `entries` or `addProductsToCart` answers with the `statusCode` NOSTOCK or BUNDLEPROMOTION.NOTAVAILABLE, or `entries` with a `quantityAdded` of 0. If that is lower than the `qty`, the stock allowed no more.',
    'A cart’s `totalPrice` is what is left to pay after wallet, points and gift cards. Its `subTotal` is already lower by `productDiscounts`.',
    'The `code` of a `deliveryMode` is pickup for a store and collection for a partner’s point; any other is home delivery, today if it contains sameday-shipping. A `deliveryType` with -express is an express day. The `storeCode` of a store is its `name` in `posList`.',
    'In `deliverymode`, `slot` is the `id` of the hours, and `speed` is SDD (today) or STANDARD.',
    'Shoppers read the `message` of a refusal in `deliverymode`, `pickuppoint`, `ffslocation`, `paymode` and `cardbinpromotion`. A `cart` in the answer of the last two replaces that of the app, except its lines.',
    'The error message "No slot is available" of `slots` means that large items can’t go to that place.',
  ],
  questions: [
    'Is the price of delivery on the same day added to the usual one? The app does so until the cart has it: when `deliverymode` doesn’t know `speed`, that is only with the address.',
    'Which call tells the delivery day of a postal code? India’s new addresses have no area for `ffslocation`, so the delivery step shows no day for them.',
    'When does the cart have the price of the chosen day, or of collecting? Until then the app adds the price of the day, and takes off that of home delivery when a store is chosen.',
    'Which field of the answer that begins payment says whether the wallet can pay? The app reads `isWalletRedeemEligible` there.',
    'Does the cart keep the time that was chosen for delivering large items? The app sends it as `slot` when it is chosen, and in `slots` with the address, in the form that was agreed for collecting. The back end has to refuse an order whose time is missing or taken.',
    'Is the time that a shopper has booked still among the free ones in `deliverySlots`? The app adds the one in `customerReservedSlot`.',
    'Does the fee for cash end by itself when wallet, points or gift cards pay everything? While the cart still has a `paymentCost`, the app sends CREDIT_CARD as `payMode`.',
    'Can the same address or store be sent again during payment? The app does so to read the ways to pay again, also when `availablePaymentModes` was missing because nothing was left to pay, and expects the cart to keep its gift cards, points and codes, and the address its `id`.',
    'Does the discount of a chosen card end when the wallet, points or gift cards then pay everything? The app shows and charges what the cart says.',
    'Does the `stock` of a line count what its store has, if a store sends it? A line that `isOutOfStock` has to leave the basket before the checkout.',
    'Is a guest’s cart given up once it was merged, so that a repeated merge changes nothing?',
    'Does a cart without small goods also have its `freeShippingAmount`?',
    'Does a member’s basket keep the promo codes of the guest’s that is merged into it? The app applies again those that it lacks. It does the same when it puts goods back into the basket.',
    'In which other forms is a basket refused that is gone? After a 404 or any CartError, the app reads the basket again, the last time two seconds later, and opens a new one if that fails, too. After any other refusal, or status 500, it does so only once that has lasted for ten minutes.',
    'Does `deliverymode` answer with the whole cart? If its `entries` are missing, the app reads the cart.',
    'Which list has the monthly plans for one card, and which fields does a plan have? Agreed are only those of `emiBankDetails`, which the shopper chooses before the card is known.',
  ],
  calls: {
    'POST /users/{userId}/carts?': {
      about:
        'Opens a cart: for a member the one that they already have, if any, because the app calls this after each sign-in. Or merges a guest’s cart, whose guid is `toMergeCartGuid`, into a member’s, whose guid is `oldCartId`. The guest’s is gone then, so the app can repeat a merge whose answer was lost',
      form: 'oldCartId, toMergeCartGuid',
      reads: 'code, guid',
    },
    'GET /users/{userId}/carts/{cart}?': {
      about:
        'The basket. With `fields` "BASIC" the app only needs its ids and the count. With `opt` the points may be missing',
      query: 'opt',
      reads: 'Cart',
    },
    'GET /users/{userId}/carts/{cart}/ovantipoints?': {
      about: 'The points that the basket earns, if its own answer came without them',
      reads: 'totalLoyaltyPoints',
    },
    'GET /users/{userId}/carts/{cart}/internationalshippable?': {
      about: 'Called while goods from abroad are in the basket; the answer isn’t read',
    },
    'POST /users/{userId}/carts/{cart}/entries?': {
      about: 'Puts an article in. The answer must have `totalQuantity`',
      query: 'opt',
      form: 'code, qty, regionCode',
      reads: 'totalQuantity, quantityAdded, statusCode',
    },
    'PUT /users/{userId}/carts/{cart}/entries/{entry}?': {
      about:
        'Changes its quantity. With the `statusCode` lowStock, the line has fewer pieces than asked for: all that are left. With maxOrderQuantityExceeded, it has as many as one shopper may buy',
      form: 'qty?',
      reads: 'statusCode?',
    },
    'DELETE /users/{userId}/carts/{cart}/entries/{entry}?': { about: 'Takes it out', query: 'quantity?' },
    'POST /users/{userId}/carts/{cart}/removeentries?': {
      about: 'Takes several out',
      json: 'entryNumbers[]',
    },
    'POST /users/{userId}/carts/{cart}/addProductsToCart?': {
      about: 'Puts several in, either all of them or none. `isProductReference` is always true',
      query: 'isProductReference',
      json: 'addToCartProductData[] { productCode, quantity }',
      reads: 'statusCode?',
    },
    'POST /users/{userId}/carts/{cart}/vouchers?': {
      about: 'Adds a promo code',
      form: 'voucherId',
      reads: 'Cart',
    },
    'DELETE /users/{userId}/carts/{cart}/vouchers/{voucher}?': { about: 'Removes it', reads: 'Cart' },

    'GET /users/{userId}/carts/{cart}/shippingdetails?': {
      about:
        'How and where the basket can be delivered. `country` is "AE"; `deliveryMode`, if sent, is hd, cnc or prev_order',
      query: 'country, deliveryMode',
      reads: 'Delivery',
    },
    'POST /users/{userId}/buynow-add?': {
      about: 'Buys an article at once, in a cart of its own',
      form: 'code, qty',
      reads: 'qrtBillingPageData Delivery',
    },
    'POST /users/{userId}/carts/{cart}/deliverymode?': {
      about: 'Chooses delivery or collecting, the day for large items, and whether to deliver today',
      query: 'isClickCollect, slot?, speed?',
      reads: 'status, message, cart Cart, deliveryEstimateMessage',
    },
    'POST /users/{userId}/carts/{cart}/ffslocation?': {
      about:
        'Sets the delivery area, and reads which lines a store there sends. `isFFSArea` is true if the area has an `rmsStoreCode`',
      query: 'areaCode, isFFSArea',
      reads: 'deliveryEstimateData Estimate, entries[] { entryNumber, isFulfillFromStore }',
    },
    'POST /users/{userId}/carts/{cart}/pickuppoint?': {
      about:
        'Chooses the store for collecting, by its `storeCode` alone, or a partner’s collection point with all these fields. There `storeCode` is the point’s id, `id` its site, `region` its city, and `serviceProvider` FODEL',
      json: 'storeCode, id, name, latitude, longitude, addressInfo, stationId, distance, collectionPointId, extraInfo, avl_limit, area, driverName, serviceProvider, region',
      reads: 'deliveryEstimateData Estimate',
    },
    'GET /users/{userId}/carts/{cart}/slots?': {
      about: 'Days for large items in an area or a store',
      query: 'area, region, cncStoreCode',
      reads: 'Days',
    },
    'GET /users/{userId}/carts/{cart}/samedaycost?': {
      about: 'What delivery on the same day costs',
      query: 'area?',
      reads: 'Price',
    },
    'GET /users/{userId}/carts/{cart}/deliveryestimate/{area}?': {
      about: 'Articles of the basket that are sold out by now',
      reads: 'outOfStockProducts { orderEntries[] { product { code } } }',
    },
    'POST /users/{userId}/carts/{cart}/tabbyprescore?': {
      about: 'Lets Tabby check the shopper before payment; the answer isn’t read',
      json: 'mobileNo?, totalAmount?, cartId?',
    },

    'POST /users/{userId}/carts/{cart}/billingdetails?': {
      about:
        'Sets the delivery address, and begins payment. For gift cards the address is a name, an e-mail and a mobile number. `country.isocode`, `region.isocode` and `area.code` are keys with a dot, not records; the `id` of a guest’s address is empty, and `cellphone` begins with "+". A `date` is written "2025-12-31"',
      query: 'country, walletSelected, isOpt, samedayDeliverySelected',
      json: 'id, firstName, cellphone, email, line1, line2, country.isocode, region.isocode, area.code, landmark, postalCode, shortAddressCode, addressType, latitude, longitude, defaultAddress, shippingAddress, Appointment',
      reads: 'Payment',
    },
    'POST /users/{userId}/carts/{cart}/clickcollect?': {
      about:
        'Chooses collecting, and begins payment. `collectionSelected` is true only for a partner’s point, `defaultPOS` if the shopper wants to keep the store. `mobileNumber` has no dialling code, and `country` is "ae"',
      query: 'country, walletSelected, isOpt',
      json: 'customerName, email, mobileNumber, storeCode, defaultPOS, collectionSelected, Appointment',
      reads: 'Payment',
    },
    'POST /users/{userId}/carts/{cart}/paymode?': {
      about: 'Chooses a way to pay, or a saved card',
      query: 'payMode, cardBinNumber, paymentInfoId',
      reads: 'status, message, cart Cart, installmentData Instalments',
    },
    'GET /users/{userId}/carts/{cart}/cardbinpromotion?': {
      about: 'Discount and plans for a card that is being typed',
      query: 'cardBinNumber, lastFourDigits',
      reads: 'cart Cart, installmentData Instalments',
    },
    'GET /users/{userId}/carts/{cart}/cardgateway?': {
      about: 'The address of the gateway for a new card, and the fields to send with it',
      reads:
        'redirect, acceptUrl, shaSign, merchantParam1, merchantParam2, merchantParam3, customerId, customerEmail, customerPhoneNo',
    },
    'POST /users/{userId}/carts/{cart}/postBillingSavedCard?': {
      about: 'Security code and plan of the card that pays',
      form: 'paymentInfoId?, cvvNumber?, planCode?, numberOfInstallments?',
      reads: 'Payment',
    },
    'POST /users/{userId}/carts/{cart}/selectWallet?': {
      about: 'Pays from the wallet, or stops doing so',
      form: 'isSelected?',
      reads: 'Payment',
    },
    'POST /users/{userId}/carts/{cart}/giftcards?': {
      about: 'Pays with a gift card',
      json: 'cardNumber, pin',
      reads: 'Cart',
    },
    'DELETE /users/{userId}/carts/{cart}/giftcards?': {
      about: 'Removes the gift card',
      json: 'giftCardPId',
      reads: 'Cart',
    },
    'POST /users/{userId}/loyalty/redeemPoints': {
      about: 'Pays with points; 0 removes them',
      form: 'cartId?, points?',
      reads: 'Cart',
    },
    'GET /users/{userId}/charitydonation?': {
      about: 'The charity that the shop collects for',
      reads: 'pk, name, headLine, logo, descriptionLink, prices[] Price',
    },
    'POST /users/{userId}/charitydonation?': {
      about: 'Adds a donation, or removes it',
      json: 'partnerPk, price, isSelected, cartId',
      reads: 'cart Cart',
    },
    'GET /users/{userId}/paymentdetails': { about: 'Saved cards', reads: 'payments[] Card' },
    'DELETE /users/{userId}/paymentdetails/{id}': { about: 'Removes one' },
    'POST /users/{userId}/setDefaultPayment/{id}': {
      about: 'Makes one the default',
      reads: 'payments[] Card',
    },

    'GET /v3/giftcard/{product}': {
      about: 'A gift card on sale. Its variants are its designs',
      reads: 'Product, potentialPromotions[] Promotion, egiftCardSkinCode, EGiftCardDenominations[] Amount',
    },
    'GET /v3/giftcard/{product}/denominations': {
      about: 'Amounts of a design',
      reads: 'denominations[] Amount',
    },
    'GET /v3/users/{userId}/initGiftCardCart': {
      about:
        'Opens a cart for gift cards. It may be the member’s last one: the app takes out the cards that are in it',
      reads: 'cartId',
    },
    'GET /v3/users/{userId}/carts/{cart}/giftCardCartDetails': {
      about: 'What is in it',
      reads:
        'giftCardEntries[] { recipientName, recipientEmail, message, basePrice Price, skinCode, cartEntryNumber }, subTotal Price, totalPrice Price, giftCardCartEntryLimit, totalCashback?, isOvantiPay?',
    },
    'POST /v3/users/{userId}/carts/{cart}/addGiftCard': {
      about: 'Puts a card in',
      json: 'productCode, skinCode, recipientName, recipientEmail, message',
    },
    'PATCH /v3/users/{userId}/carts/{cart}/giftCardEntries/{entry}': {
      about: 'Changes it',
      form: 'productCode, skinCode, recipientName, recipientEmail, message',
    },
    'DELETE /v3/users/{userId}/carts/{cart}/giftCardEntries/{entry}': { about: 'Takes it out' },
  },
  records: {
    Cart: 'code, guid, totalUnitCount, entries[] Line, subTotal Price, productDiscounts Price, totalPrice Price, totalPriceInUSD Price, deliveryCost Price, deliveryMode { code, name }, conceptSpecificCalculatedDeliveryCost[] { chargedConcept, deliveryType, deliveryCost Price }, freeShippingAmount, remainAmtToFreeShipNonGDMS, isLoyaltyFreeShippingApplied, deliveryAddress Address, deliveryEstimateData Estimate, hasPromotionApplied, appliedVouchersInfo[] { voucherCode|code, name, appliedValue Price, freeShipping, furnitureFreeShipping }, maxAllowedVouchers, isVoucherCardVisible, appliedProductPromotions[] { promotion { code, title } }, appliedOrderPromotions[] OrderPromotion, paymentMode { code }, paymentInfo { id }, paymentCost Price, installmentEligibleData Limits, tabbyEmiData { eligible, priceData Price, installmentsCount }, tamaraEmiData { eligible, priceData Price, installmentsCount }, isAmountAvailableForGiftCardRedemption, appliedGiftCards { giftCards[] { id, cardNumber, amount Price } }, totalWalletRedeemAmount Price, availableWalletFundAmount Price, walletMaxRedeemableAmount Price, loyaltyDiscount Price, donationAmount? Price, totalLoyaltyPoints, totalCashback, thresholdValueForQualifyingTrxn, thresholdPercentageForCartUpsell, isCrossBorderTransaction',
    OrderPromotion: 'promotion { promotionType }, discount Price, consumedEntries[] { orderEntryNumber }',
    Line: 'entryNumber, quantity, updateable, basePrice Price, totalPrice Price, estimatedDelivery, estimatedDeliveryDate, entries[] Line, product Article, deliveryPointOfService Store, isFulfillFromStore, promotionApplied, potentialPromotion, productPromoMsg, multiProductPromoTitle, browseUrl, fullName, email, note',
    Article:
      'code, baseProduct, baseProductPK, colorVariantCode, itemType, name, url, images[] { format, url }, brand { name }, concept { code, name }, vendor { type, code, name }, categories[] Category, productVariantColor|color, productVariantSize|size, variants[] { color, size }, price Price, basePrice Price, stock { stockLevel, isOutOfStock }, threshold, conceptDelivery, isInternationalShippable, isProductNonReturnable',
    Price: 'value, currencyIso, formattedValue',
    Estimate: 'deliveryEstimateMessage, remainingCutoffTimeInMinutes',
    Address:
      'id, firstName, phoneNumber|cellphone, emailAddress|email, addressLine1|line1, addressLine2|line2, landmark, postalCode, shortAddressCode, addressType, country { isocode }, region { isocode, name }, area { code, name, rmsStoreCode }, latitude, longitude, defaultAddress, shippingAddress, tempAddress, tempAddressPK',
    Delivery:
      'cart Cart, cartValidationResponse Objections, shippingAddress[] Address, isHaveGdms, cartEligibleForSamedayDelivery, isContactlessDeliveryApplicable, qrtDeliveryData Days, clickCollectSlotRequired, clickCollectData { clickCollectEligible, clickCollectSlotRequired, posList[] Store }, clickAndCollectCustomerData? { customerName, email, mobileNumber }, qrtDeliveryDataCNC Days, isFodelEnabled, isFodelCODAvailable, collectionPoint? Store, collectionPointPartnerDetails { url, appKey, country, collectionDeliveryCost Price, freeDeliveryThreshold Price }',
    Days: 'gdmsConcept?, deliverySlots[] { concept, deliverySlots[] Day }, customerReservedSlot[] { key, value Day }, normalDeliveryCost[] { key, value Price }, expressDeliveryCost[] { key, value Price }, newExpressDeliveryCostFlag[] { key, value }, isReschedule, courierDelivery, liteAssemblyRequired, unserviceableProducts[]',
    Day: 'dateForApi|calenderDate|date, deliveryPriority, deliveryCharges? Price, slots[] Hours, slot Hours',
    Hours: 'id?, startTime, endTime',
    Appointment:
      'slots[] { id, startTime, endTime, date, expressSlot, concept }, concept, assemblyRequired, reschedulingRequired, courierDelivery, deliveryCharges',
    Objections: 'globalErrors[] { statusCode, params[] }',
    Payment:
      'cart Cart, cartValidationResponse Objections, selectedPayMode, availablePaymentModes[] { code, name, enabled, lowerThreshold, threshold }, codCost?, installmentEligibleData Limits, installmentData Instalments, creditCardPaymentInfos[] Card, cardPromos[]? { description, tooltipDescription }, isWalletRedeemEligible?, isClickCollect, collectionPoint Store, isCrossBorderTransaction',
    Limits: 'cartEligibility, emiEnabled, minimumThreshold',
    Instalments:
      'emiBankDetails { emiPartnerBankList[] { issuerCode, name, emiPlanList { emiPlans[] { tenureId, tenure, emiAmount { value }, rate } } } }, installmentDetails { plans[]? { planCode?, numberOfInstallments?, installmentAmount?, interestRate?, processingFee? } }',
    Card: 'id, accountHolderName, cardNumber, cardBinNumber, cardType { code }, cardProviderName, expiryMonth, expiryYear, isExpired, defaultPayment',
    Amount: 'productCode, denomination Price',
  },
};
