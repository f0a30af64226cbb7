import type { Contract } from './Contract';

export const broadleafBasket: Contract = {
  title: 'Broadleaf: basket and payment',
  service: 'broadleaf',
  base: '',
  address: 'TODO',
  calls: {
    'PUT /api/customer/customers/{id}/gift-card-otp': {
      about: 'TODO',
    },
    'PUT /api/customer/customers/{id}/gift-card-otp/check': {
      about: 'TODO',
    },
    'GET /api/customer/gift-card-otp': {
      about: 'TODO',
      sends: 'clientId, mobileNumber',
      reads: 'success, status',
    },
    'POST /api/customer/gift-card-otp/check': {
      about: 'TODO',
      sends: 'clientId, mobileNumber, otp',
      reads: 'success, errorCode, errorDetail',
    },
    'GET /api/customer/customers/{id}/saved-payments': {
      about: 'TODO',
      sends: 'clientId, forward, offset, size',
      reads:
        'content { id, version, type, defaultForOwner, owningUserId, gatewayType, displayAttributes { card_holder_name, maskedAccountNumber, expMonth, expYear } }, totalElements?',
    },
    'DELETE /api/customer/customers/{id}/saved-payments/{cardId}': {
      about: 'TODO',
      sends: 'clientId',
    },
    'PATCH /api/customer/customers/{id}/saved-payments/{cardId}': {
      about: 'TODO',
      sends: 'clientId, defaultForOwner',
      reads:
        'id, version, type, defaultForOwner, owningUserId, gatewayType, displayAttributes { card_holder_name, maskedAccountNumber, expMonth, expYear }',
    },
    'GET /api/checkout-operations/collection-points/{latitude}/{longitude}': {
      about: 'TODO',
      sends: 'lang',
      reads:
        'id, siteId, stationId, collectionPointId, stationName, addressInfo, extraInfo, areaName, city, country, countryIsoCode, zipCode, phone, lat, lng, distance, avlLimit, category, driverName, isCodSupport, isOwnStore, isProofOfDelivery',
    },
    'POST /api/cart-operations/cart/{cart}/pricing': {
      about: 'TODO',
      sends: 'isSmartPayChargeEnabled, binNumber, locale, currency',
      reads: 'Answer',
    },
    'GET /api/cart-operations/cart/{cart}/payment-options': {
      about: 'TODO',
      reads: 'paymentMethodType, active, paymentMethodGatewayType',
    },
    'PUT /api/cart-operations/cart/{cart}/store-credit': {
      about: 'TODO',
    },
    'PUT /api/cart-operations/cart/{cart}/store-credit/{account}': {
      about: 'TODO',
      sends: 'transactionType',
      reads: 'Answer',
    },
    'PUT /api/cart-operations/cart/{cart}/loyalty-points': {
      about: 'TODO',
      sends: 'points',
      reads: 'Answer',
    },
    'PUT /api/cart-operations/cart/{cart}/giftCard': {
      about: 'TODO',
      sends: 'giftCardRequest { giftCardNo, pinCode }, transactionType',
      reads: 'Answer',
    },
    'POST /api/checkout-operations/cart/{cart}/tabby-pre-score': {
      about: 'TODO',
      sends: 'mobile_no, amount, email_id',
      reads: 'tabby { pre_score_status }',
    },
    'GET /api/checkout-operations/cart/{cart}/card-token': {
      about: 'TODO',
      reads:
        'acceptUrl, actionUrl, customerId, email, signature, status, merchant_extra1, access_code, merchant_identifier, merchant_reference, language, service_command, gatewayType, publicKey',
    },
    'POST /api/checkout-operations/cart/{cart}/cash-order': {
      about: 'TODO',
      reads: 'success, cart Answer',
    },
    'POST /api/checkout-operations/checkout/parseSubcriptionResponse': {
      about: 'TODO',
      sends:
        'card_holder_name, card_number, card_type, expiry_date, language, merchant_extra1, merchant_extra2, merchant_extra3, merchant_extra4, paymentMode, payment_service, save_card?, scheme, status, token_name, data, display_name, ephemeral_public_key, network, public_key_hash, signature, transaction_id, type, version',
      reads: 'success, cart Answer',
    },
    'GET /api/checkout-operations/card-promotions': {
      about: 'TODO',
      reads: 'promoMessages { description, tooltipDescription }',
    },
    'POST /api/checkout-operations/installments': {
      about: 'TODO',
      sends: 'amount { amount, currency }, language, cardBinNumber',
      reads:
        'issuerCode, plans { planCode?, numberOfInstallments?, installmentAmount?, interestRate?, processingFee? }',
    },
    'POST /api/cart-operations/cart': {
      about: 'TODO',
      sends:
        'priceCartRequest { locale, currency }, type, addItemRequest { productId, quantity, sku, variantId, dependentCartItems DependentCartItem, itemInternalAttributes { warehouseCode } }, itemInternalAttributes { warehouseCode }',
      reads: 'Answer',
    },
    'GET /api/cart-operations/cart/shipping-thresholds': {
      about: 'TODO',
      reads: 'name, freeShipOfferAvailable, bands { minimum, fixedPricePerGroup { amount { amount } } }',
    },
    'GET /api/cart-operations/cart/funnel-message': {
      about: 'TODO',
    },
    'GET /api/cart-operations/cart/live-stock': {
      about: 'TODO',
      reads: 'isSSEActive',
    },
    'GET /api/cart-operations/cart/resolve': {
      about: 'TODO',
      reads: 'Answer',
    },
    'POST /api/cart-operations/cart/{cart}/guest-token': {
      about: 'TODO',
      reads: 'token { tokenString, expirationTime }',
    },
    'GET /api/cart-operations/cart/{cart}/guest-token/{token}': {
      about: 'TODO',
    },
    'POST /api/cart-operations/cart/{cart}/transfer': {
      about: 'TODO',
      reads: 'Answer',
    },
    'GET /api/cart-operations/cart/{cart}': {
      about: 'TODO',
      reads: 'Answer',
    },
    'POST /api/cart-operations/cart/{cart}/items': {
      about: 'TODO',
      sends:
        'productId, quantity, variantId, sku, itemAttributeChoices { Full_Name, Email, Note }, dependentCartItems DependentCartItem',
      reads: 'Answer',
    },
    'POST /api/cart-operations/cart/{cart}/items/bulk': {
      about: 'TODO',
      sends:
        'productId, quantity, sku, variantId, itemInternalAttributes { warehouseCode }, dependentCartItems DependentCartItem',
      reads: 'cart Answer',
    },
    'POST /api/cart-operations/cart/{cart}/items/bulk-remove': {
      about: 'TODO',
      reads: 'Answer',
    },
    'PATCH /api/cart-operations/cart/{cart}/items/{item}': {
      about: 'TODO',
      sends:
        'productId, sku, quantity, itemAttributeChoices { Full_Name, Email, Note }, dependentCartItems DependentCartItem',
      reads: 'Answer',
    },
    'DELETE /api/cart-operations/cart/{cart}/items/{item}': {
      about: 'TODO',
      reads: 'Answer',
    },
    'POST /api/cart-operations/cart/{cart}/offer-codes/{code}': {
      about: 'TODO',
      reads: 'Answer',
    },
    'DELETE /api/cart-operations/cart/{cart}/offer-codes/{code}': {
      about: 'TODO',
      reads: 'Answer',
    },
    'GET /api/cart-operations/cart/{cart}/international-shippable': {
      about: 'TODO',
      reads: 'Answer',
    },
    'GET /api/cart-operations/cart/{cart}/shipping-details': {
      about: 'TODO',
      reads:
        'cart Answer, collectionPoint { isCodAvailable }, cartValidationResponse { globalErrors { statusCode, params } }',
    },
    'PATCH /api/cart-operations/cart/{cart}/fulfillment-groups/{reference}': {
      about: 'TODO',
      sends:
        'type, fulfillmentOption { name, description, fulfillmentPriceCalculated { amount, currency } }, address Address, attributes { COD_STATUS, paymentMode, SSE_STATUS_CHECK, rmsStoreCode, addressRefId, regionCode, isDefaultShippingDetailsChanged }, inventoryLocationReference, collectionPointDetails { address_info, area_name, city, cod_support, collection_point_id, country, country_iso_code, extra_info, lat, lng, own_store, phone, proof_of_delivery, site_id, station_id, station_name, zip_code }, gdmsDeliveryDate, gdmsSlotStartTime, gdmsSlotEndTime, gdmdSlotId, deliveryPriority, gdmsAreaName',
      reads: 'Answer',
    },
    'GET /api/cart-operations/cart/{cart}/fulfillment-options': {
      about: 'TODO',
      reads: 'name, description, fulfillmentPriceCalculated { amount, currency }',
    },
    'GET /api/checkout-operations/cart/{cart}/delivery-slots/{area}/{zone}': {
      about: 'TODO',
      reads:
        'deliverySlots { deliverySlots { date, deliveryPriority, deliveryCharges { amount, currency }, slots { id, startTime, endTime } } }, reschedule, courierDelivery, dropshipSkuServiceability',
    },
    'POST /api/checkout-operations/cart/{cart}/start/{reference}': {
      about: 'TODO',
      reads: 'Answer',
    },
    'POST /api/checkout-operations/delivery-promise': {
      about: 'TODO',
      sends:
        'request_id, organization_code, origin_site, store_id, order_delivery_type, ship_to_address { country, zip_code, state, city, area }, promise_lines { department_code, line_id, item_id, required_qty, primary_supplier, vendor_type }',
      reads: 'deliveryEstimateMessage, remainingCutoffTimeInMinutes',
    },
  },
  records: {
    Answer:
      'id, version, status, cartItems CartItem, fulfillmentGroups FulfillmentGroup, cartPricing CartPricing, actualCartTotal { amount, currency }, offerCodes, adjustments Adjustment, cartAlerts { type, additionalAttributes { productNames } }, giftCardList GiftCardList, loyaltyPoints, attributes Attribute22, internalAttributes { paymentCardBins, kioskVoucher, isRegisteredEmail, isCBCCUser, LOYALTY_TIER_DETAILS LOYALTY_TIER_DETAILS, FULFILLMENT_VALIDATION { code } }, totalPriceInUSD { amount, currency }, dcnVoucherList { voucherCode, amountUsed { amount, currency } }, loyaltyRedeemedPointsAmount { amount, currency }, storeCreditAmount { amount, currency }, creditAccountNumber, orderNumber, orderId, submitDate, customerRef { customerId, fullName }, isCod, isOtpRequiredForOrder, isVerifyingPayemnt, orderFulfilments OrderFulfilment, paymentInfo { id, type, gatewayType, amount, cardNumber }, cancelReasons { reasonCodes { code, value } }, returnReasons { reasonCodes { code, value } }, refundOptionsEnabled, countOfReturnRequests, thresholdValueForQualifyingTrxn, clickCollectVoucherDetails { offerDiscount, validity }, applePayViaKnetData { status, transactionContext { knet_payment_id, knet_reference_id } }',
    CartItem:
      'id, sku, productId, name, quantity, unitPrice { amount, currency }, total { amount, currency }, imageAsset { contentUrl }, itemAdjustments ItemAdjustment, globalConfigErrors { errorCode }, attributes Attribute, internalAttributes InternalAttribute, dependentCartItems CartItem, variantId, attributeChoices AttributeChoice, potentialPromotion, parent, dependentItemDetails { itemChoiceKey }',
    ItemAdjustment: 'amount { amount, currency }, itemAdjustmentQuantity, offerRef OfferRef',
    Attribute:
      'maximumThreshold, eligibleForPickup, eligibleForStandard, totalBasePrice, codCategoryRestrictedItem, isCrestleProduct, isProductNonReturnable, brand, isPreOrder, preOrderAvailableDate',
    InternalAttribute:
      'concept, colour, productType, inventoryType, inventoryCheckStrategy, stock, conceptDelivery, ITEM_TYPE, isFFSEnabled, vendor Vendor, vendorType, IS_FREE_GIFT_ITEM, isInternationalShippable',
    Vendor: 'type, code, name',
    FulfillmentGroup:
      'referenceNumber, type, fulfillmentOption { name, description }, totalFulfillmentPrice { amount, currency }, address Address, attributes Attribute2, adjustments { codeUsed, amount { amount, currency } }, fulfillmentItems FulfillmentItem, inventoryLocationReference, gdmsDeliveryDate, gdmsSlotStartTime, gdmsSlotEndTime, gdmdSlotId, gdmsDeliveryPriority',
    Address:
      'addressLine1, addressLine2, blockNumber, addressType, postalCodeCustom, shortNationalAddress, landmark, latitude, longitude, id, fullName, emailAddress, phonePrimary { countryCode, phoneNumber, extension }, city, stateProvinceRegion, regionCode, regionAreaCode, postalCode, country, additionalAttributes { areaCode, storePhoneNumber, provider }, name, timing, lat, lng, addressLine3, phoneNumber, regionAreaName, regionName, isoShortCode, rmsStoreCode, deliveryZone, firstName, lastName, defaultAddress, isDefault, shippingAddress, defaultBillingAddress, defaultShippingAddress, isActive, isPlaceholder',
    Attribute2: 'addressRefId, paymentMode, COD_STATUS',
    FulfillmentItem: 'cartItemId, quantity, internalAttributes { isFFSEnabled }',
    CartPricing:
      'subtotal { amount, currency }, adjustmentsTotal { amount, currency }, fulfillmentTotal { amount, currency }, total { amount, currency }',
    Adjustment: 'amount { amount, currency }, offerRef { id, name }, codeUsed',
    GiftCardList: 'id, giftCardNumber, amountUsed { amount, currency }',
    Attribute22:
      'addressRefId, thresholdValueForQualifyingTrxn, thresholdPercentageForCartUpsell, total_future_credit_amount { amount, currency }, codThresholdAmount, codCategoryRestrictedItemCount, codCharge?, bnplInstallmentsInfo { tabby Tabby, tamara Tabby }, location_id, itemLimit?, skipShippingPage',
    Tabby: 'eligible, lower_threshold, upper_threshold, installments_count',
    OfferRef: 'id, name, attributes { item_future_credit }',
    LOYALTY_TIER_DETAILS:
      'tierStatus, nextTierName, lastTierEvaluateDate, isCBCCUser, pendingTranxCount, processedTranxCount, basePoints, totalPoints, bonusPoints',
    OrderFulfilment:
      'fulfillmentID, status, fromStore?, entries { id, orderItemId, cancellable, returnable, maximumReturnableQuantity, quantity }, estimatedDeliveryDate, deliveryEstimateMessage, deliveryTime, isNpsRatingCompleted',
    DependentCartItem: 'productId, sku, quantity, itemChoiceKey',
    AttributeChoice:
      'Color { label, value }, Size { label, value }, Full_Name { label, value }, Email { label, value }, Note { label, value }, Capacity { label, value }',
    FulfillmentGroup2:
      'referenceNumber, type, fulfillmentOption { name, description }, totalFulfillmentPrice { amount, currency }, attributes Attribute2, adjustments, fulfillmentItems FulfillmentItem, address Address',
  },
};
