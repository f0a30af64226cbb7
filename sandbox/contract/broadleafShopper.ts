import type { Contract } from './Contract';

export const broadleafShopper: Contract = {
  title: 'Broadleaf: shoppers',
  service: 'broadleaf',
  base: '',
  address: 'TODO',
  calls: {
    'GET /auth/oauth/authorize': {
      about: 'TODO',
      sends: 'client_id, prompt, redirect_uri, response_type, scope, state',
    },
    'GET /auth/login': {
      about: 'TODO',
    },
    'POST /auth/login': {
      about: 'TODO',
      sends: '_csrf, client_id, password, username',
    },
    'GET /auth/logout': {
      about: 'TODO',
    },
    'POST /auth/logout': {
      about: 'TODO',
    },
    'POST /auth/oauth/token': {
      about: 'TODO',
      sends: 'client_id, code, grant_type, redirect_uri, token, username',
      reads:
        'access_token, token_type, expires_in, scope, customer_id, user_id, user_name, email_address, full_name, tenant_id, customer_segment_ids, isSocialLogin, oauth2Provider',
    },
    'POST /auth/social/login/{provider}': {
      about: 'TODO',
      sends:
        'client_id, device_id, expiresAt, firstName, fullName, identity_token, issuedAt, registration_id, token, username',
      reads: 'token',
    },
    'GET /auth/register': {
      about: 'TODO',
      sends: 'client_id, error, redirect_uri, response_type, scope, state',
    },
    'POST /auth/register/submit': {
      about: 'TODO',
      sends:
        '_csrf, client_id, dataProcessingConsent, email, firstName, lastName, mobileNumber, otp, ovantiAccountAction, password, password-clear, passwordConfirmation, preview, receiveNewsletter, returnTo',
    },
    'POST /auth/register/v1/submit': {
      about: 'TODO',
      sends:
        '_csrf, client_id, dataProcessingConsent, email, firstName, lastName, mobileNumber, otp, ovantiAccountAction, password, password-clear, passwordConfirmation, preview, receiveNewsletter, returnTo',
    },
    'GET /auth/confirm': {
      about: 'TODO',
    },
    'GET /auth/request-password-reset': {
      about: 'TODO',
      sends: 'client_id',
    },
    'POST /auth/request-password-reset': {
      about: 'TODO',
      sends: '_csrf, client_id, lang, username',
    },
    'GET /auth/reset-password': {
      about: 'TODO',
    },
    'POST /auth/reset-password': {
      about: 'TODO',
    },
    'GET /auth/change-password': {
      about: 'TODO',
      sends: 'client_id',
    },
    'POST /auth/change-password': {
      about: 'TODO',
      sends: '_csrf, client_id, currentPassword, newPassword, newPasswordConfirm',
    },
    'GET /api/loyalty/products/{sku}/earnings': {
      about: 'TODO',
      reads: 'tierName, basePoints, bonusPoints, totalPoints, bonusPercent, cbccPointsForUser',
    },
    'GET /api/customer/subscriptions': {
      about: 'TODO',
      sends: 'clientId, email',
      reads: 'applications',
    },
    'POST /api/customer/subscriptions': {
      about: 'TODO',
      sends: 'clientId, email, language, applications',
      reads: 'subscriptionResult',
    },
    'POST /api/customer/tickets': {
      about: 'TODO',
      sends:
        'clientId, description, email, name, phone, subject, custom_fields { cf_feedbacktype, cf_language, cf_platformtype, cf_site, cf_territory }',
      reads: 'success',
    },
    'GET /api/customer/customers/{id}': {
      about: 'TODO',
      sends: 'clientId',
      reads: 'Answer',
    },
    'PUT /api/customer/customers/{id}': {
      about: 'TODO',
      sends: 'clientId, otp, Answer',
      reads: 'Answer',
    },
    'PUT /api/customer/customers/{id}/captcha': {
      about: 'TODO',
    },
    'PATCH /api/customer/customers/{id}/consent': {
      about: 'TODO',
    },
    'GET /api/customer/customers/{id}/deletion': {
      about: 'TODO',
    },
    'PUT /api/customer/customers/{id}/location': {
      about: 'TODO',
      sends: 'clientId, areaCode',
      reads: 'selectedDeliveryArea',
    },
    'GET /api/customer/customers/{id}/otp': {
      about: 'TODO',
      sends: 'clientId',
      reads: 'success',
    },
    'POST /api/customer/customers/{id}/otp': {
      about: 'TODO',
    },
    'POST /api/customer/customers/{id}/otp/check': {
      about: 'TODO',
      sends: 'clientId, otp',
      reads: 'success',
    },
    'GET /api/customer/mobile-otp': {
      about: 'TODO',
      sends: 'clientId, mobileNumber',
      reads: 'success, errorCode, errorDetail',
    },
    'POST /api/customer/mobile-otp': {
      about: 'TODO',
      sends: 'clientId, mobileNumber, g-recaptcha-response, action, platform',
      reads: 'success',
    },
    'POST /api/customer/mobile-otp/check': {
      about: 'TODO',
      sends: 'clientId, mobileNumber, otp',
      reads: 'success, errorCode, errorDetail',
    },
    'GET /api/customer/customers/{id}/addresses': {
      about: 'TODO',
      sends: 'clientId, cq, forward, lang, offset, size',
      reads: 'content Body, totalElements?',
    },
    'POST /api/customer/customers/{id}/addresses': {
      about: 'TODO',
      sends: 'clientId, Body',
      reads: 'Body',
    },
    'PUT /api/customer/customers/{id}/addresses/{addressId}': {
      about: 'TODO',
      sends: 'clientId, Body',
      reads: 'Body',
    },
    'DELETE /api/customer/customers/{id}/addresses/{addressId}': {
      about: 'TODO',
      sends: 'clientId',
    },
    'GET /api/customer/customers/{id}/default-store': {
      about: 'TODO',
      sends: 'clientId, lang',
      reads:
        'id, name, displayName, rmsStoreCode, locationNumber, address { id, formattedAddress, addressLine1, country { isocode }, region { isocode, name }, area { code, name }, town, stateProvinceRegion, latitude, longitude }, geoPoint { latitude, longitude }, workingHours, phone, pickupDirections, isWarehouse',
    },
    'POST /api/customer/customers/{id}/default-store/removal': {
      about: 'TODO',
    },
    'POST /api/customer/customers/{id}/default-store/{store}': {
      about: 'TODO',
      sends: 'clientId',
    },
    'GET /api/credit-account/customers/{id}/store-credit-accounts': {
      about: 'TODO',
      reads: 'content { accountNumber, balance { amount, currency } }, totalElements?',
    },
    'GET /api/credit-account/customers/{id}/store-credit-accounts/{number}/transactions': {
      about: 'TODO',
      reads:
        'content { transactionId, transactionType, amount { amount, currency }, dateCreated? }, totalElements?',
    },
    'GET /api/customer/customers/{id}/wallet': {
      about: 'TODO',
      sends: 'clientId',
      reads: 'Answer2',
    },
    'GET /api/customer/customers/{id}/wallet/transactions': {
      about: 'TODO',
      sends: 'clientId, durationInMonths, pageNumber',
      reads: 'walletTransactions { walletTransactions { type, amount Price, requestId, transactionDate } }',
    },
    'GET /api/customer/customers/{id}/wallet/pending-cashback': {
      about: 'TODO',
      sends: 'clientId',
      reads:
        'totalPendingCashback, ovantiPayPendingWalletCashback { amount Price, concept { code }, expectedCreditDate, orderNumber }',
    },
    'POST /api/customer/customers/{id}/wallet/vouchers': {
      about: 'TODO',
      sends: 'clientId, dcnId',
      reads: 'Answer2',
    },
    'GET /api/loyalty/member': {
      about: 'TODO',
      reads: 'LoyaltyMemberData',
    },
    'POST /api/loyalty/member': {
      about: 'TODO',
      sends: 'mobileNumber',
      reads: 'LoyaltyMemberData',
    },
    'POST /api/loyalty/member/link': {
      about: 'TODO',
      sends: 'kind, number',
      reads: 'LoyaltyMemberData',
    },
    'DELETE /api/loyalty/member/link': {
      about: 'TODO',
    },
    'POST /api/loyalty/member/otp': {
      about: 'TODO',
      sends: 'verifyThrough',
      reads: 'LoyaltyMemberData',
    },
    'POST /api/loyalty/member/otp/check': {
      about: 'TODO',
      sends: 'otpValue, verifyThrough',
      reads: 'LoyaltyMemberData',
    },
    'POST /api/loyalty/member/claim': {
      about: 'TODO',
      reads: 'loyaltyMemberData LoyaltyMemberData, error { message }, memberLinkingStatus',
    },
    'POST /api/loyalty/member/claim-found': {
      about: 'TODO',
      reads: 'LoyaltyMemberData',
    },
    'POST /api/loyalty/member/tier-onboarding': {
      about: 'TODO',
    },
    'GET /api/loyalty/members': {
      about: 'TODO',
      sends: 'mobileNumber',
      reads: 'mobileNumber, displayName, firstName, cardNumber, ecomLinked',
    },
    'GET /api/loyalty/ovantioffers/categories': {
      about: 'TODO',
    },
    'GET /api/loyalty/ovantioffers/merchants/{id}': {
      about: 'TODO',
      reads:
        'data { name, logo_url, photo_url, outlets { id, name, human_location, lat, lng }, offers { offer_id, product_id, name, details, is_locked, redeemability } }',
    },
    'GET /api/loyalty/ovantioffers/merchants/{id}/': {
      about: 'TODO',
    },
    'POST /api/loyalty/ovantioffers/redeem': {
      about: 'TODO',
      sends: 'offer_id, product_id, outlet_id, merchant_pin, platform',
      reads: 'data { success }',
    },
    'POST /api/loyalty/ovantioffers/outlets': {
      about: 'TODO',
      sends: 'keyword, category, radius, offset, is_show_locked',
      reads:
        'data { total_records, outlets { merchant_id, merchant_name, name, is_locked, lat, lang, human_location, photo_url, logo_url } }',
    },
    'POST /api/loyalty/ovanticbcc/statusCheckAndAccountCreation': {
      about: 'TODO',
      reads: 'applicationStatus, applicationURL',
    },
    'GET /api/item-lists/lists': {
      about: 'TODO',
      reads:
        'content { id, name, lastModifiedTime, attributes { itemCount }, items { id, itemSkuRef { sku, productId, variantId }, attributes { { contentUrl } } } }',
    },
    'POST /api/item-lists/lists': {
      about: 'TODO',
      sends: 'name',
      reads: 'id, name, lastModifiedTime, attributes { itemCount }, items',
    },
    'PATCH /api/item-lists/lists/{list}': {
      about: 'TODO',
    },
    'DELETE /api/item-lists/lists/{list}': {
      about: 'TODO',
    },
    'POST /api/item-lists/lists/{list}/items': {
      about: 'TODO',
      sends: 'items { sku, id, productcode }',
      reads:
        'id, name, lastModifiedTime, attributes { itemCount }, items { id, itemSkuRef { sku, productId, variantId }, attributes { { contentUrl } } }',
    },
    'DELETE /api/item-lists/lists/{list}/items/{item}': {
      about: 'TODO',
    },
    'GET /api/customer/customers/{id}/reviews': {
      about: 'TODO',
      sends: 'orderId',
      reads: 'content { productId, rating, comment }',
    },
    'POST /api/customer/customers/{id}/reviews': {
      about: 'TODO',
      sends: 'customerId, orderId, reviews { productId, comment, rating }',
      reads: 'status',
    },
  },
  records: {
    Answer:
      'id, active, username, email, firstName, lastName, fullName, phone PhonePrimary, isCustomerVerified, isPhoneUsedByOtherCustomer, gender, dateOfBirthDay, dateOfBirthMonth, externalId, isCBCCUser, crestleEndDate, isLoyalCustomer, receiveNewsletter, dataProcessingConsent, selectedDeliveryArea, attributes { default_inventory_location_id, isdCode, user_id }, locked, accessToken, defaultPaymentAccountId, contextState { mutable, archived, fieldChanges, level, catalog, sandbox, application, tenant, customerContextId, baseCatalogId, overrideCatalogId, sandboxChangeType }, mobileNumber',
    PhonePrimary: 'countryCode, phoneNumber, extension',
    Body: 'id, addressLine1, addressLine2, addressLine3, blockNumber, landmark, postalCode, shortNationalAddress, addressType, city, regionName, regionCode, regionAreaName, regionAreaCode, stateProvinceRegion, isoShortCode, country, latitude, longitude, rmsStoreCode, deliveryZone, defaultAddress, fullName, postalCodeCustom, firstName, lastName, emailAddress, phonePrimary PhonePrimary, additionalAttributes { areaCode, addressType }, defaultBillingAddress, defaultShippingAddress, isActive, phoneNumber, isDefault, shippingAddress',
    Answer2:
      'isOvantiPay, totalCredit Price, refundCredit Price, totalPromoCredit Price, totalExpiryAmount Price, walletExpiryDetails { balanceExpiryMonthYear, totalMonthlyExpiryBalance Price, references { amount, expirationDate, walletReferenceId, cashback, sites } }, brandCreditsDetails { conceptName, totalAmount, references { amount, date } }, dcnIssuedAmount Price',
    Price: 'currencyIso, formattedValue, priceType, value',
    LoyaltyMemberData:
      'active, cardNumber, displayName, firstName, emailId, mobileNumber, memberLinkingStatus, memberStatus, accountEnquiryStatus, loyaltyLinkingMode, loyaltyVerificationMode, verifiedUser, message, result, okToAccrue, okToRedeem, pointsAvailable, pendingPoints, conversionRate, loyaltyPointsValue Price, maximumRedeemablePoints, tierStatus, userTier, nextTierName, tierActivity, tierForMessageDisplay, processedTranxCount, pendingTranxCount, tierStartDate, tierExpiryDate, lastTierEvaluateDate, tierOnboardFlag, isTierBenefitEnabled, isCBCCUser, error { message }, status',
  },
};
