import type { Contract } from './Contract';

export const hybrisShopper: Contract = {
  title: 'Hybris: shoppers',
  service: 'commerce',
  base: '/varnelshopscommercews/v2/{site}/{language}',
  address: 'TODO',
  calls: {
    'POST /v3/users/{userId}/saveLocation': {
      about: 'TODO',
      sends: 'areaCode',
    },
    'GET /customer/wishlist/current/getProductCodes': {
      about: 'TODO',
      reads: 'productCode',
    },
    'POST /customer/wishlist/current/addProduct': {
      about: 'TODO',
      sends: 'productId',
    },
    'DELETE /customer/wishlist/current/removeProduct': {
      about: 'TODO',
      sends: 'productId',
    },
    'GET /customer/mylists': {
      about: 'TODO',
      sends: 'currentPage',
      reads:
        'wishList { guid, displayName, count, lastModifiedTime, data { imageFormat, imgUrl } }, pagination { currentPage, pageSize, totalPages, totalResults }',
    },
    'GET /customer/mylists/names': {
      about: 'TODO',
      sends: 'productCode',
      reads:
        'wishList { guid, displayName, count, lastModifiedTime, data { imageFormat, imgUrl }, isProductInWishList }',
    },
    'GET /customer/mylists/productCodes': {
      about: 'TODO',
      reads: 'productCode',
    },
    'POST /customer/mylists': {
      about: 'TODO',
      sends: 'name',
      reads: 'success, errorCode',
    },
    'POST /customer/mylists/products': {
      about: 'TODO',
      sends: 'productcode, listName, isNew',
      reads: 'success, errorCode',
    },
    'GET /customer/mylists/products': {
      about: 'TODO',
      sends: 'access_token, guid',
      reads: 'productCode, shareURL',
    },
    'PATCH /customer/mylists': {
      about: 'TODO',
      sends: 'newName, guid',
      reads: 'success, errorCode',
    },
    'DELETE /customer/mylists': {
      about: 'TODO',
      sends: 'access_token, guid',
      reads: 'success',
    },
    'DELETE /customer/mylists/products': {
      about: 'TODO',
      sends: 'guid, productcode',
      reads: 'success, errorCode',
    },
    'GET /customer/sharedlists': {
      about: 'TODO',
      sends: 'access_token, guid',
      reads: 'productCode, wishlistName',
    },
    'POST /customer/sharedlists/copy': {
      about: 'TODO',
      sends: 'sharedListGUID, listname',
      reads: 'success',
    },
    'POST /users/loginFacebook': {
      about: 'TODO',
      sends: 'client_id, facebook_token',
      reads: 'accessToken, refreshToken',
    },
    'POST /users/loginApple': {
      about: 'TODO',
      sends: 'client_id, firstName, fullName',
      reads: 'accessToken, refreshToken',
    },
    'POST /users': {
      about: 'TODO',
      sends:
        'allowExistingMobileNumber, clientId, dataProcessingConsent, enableSignupFlag, firstName, lastName, login, mobileNumber, ovantiAccountAction, password, subscribeNewsLetter',
      reads: 'accessToken, refreshToken',
    },
    'POST /users/forgottenpasswordtokens': {
      about: 'TODO',
    },
    'POST /users/password/reset': {
      about: 'TODO',
    },
    'GET /users/{userId}': {
      about: 'TODO',
      sends: 'cbccOnboardFlag',
      reads: 'Answer',
    },
    'PATCH /users/{userId}': {
      about: 'TODO',
      sends: 'firstName, gender, isLoyaltyUpdateEnabled, lastName, mobileNumber',
      reads: 'Answer',
    },
    'POST /users/{userId}/landingPage': {
      about: 'TODO',
      sends: 'cbccOnboardFlag',
      reads:
        'customerPK, isEmployee, mobileNumber, loyalty Loyalty, isTierBenefitEnabled, isOvantiPay, isDeviceVerified',
    },
    'POST /users/{userId}/password': {
      about: 'TODO',
    },
    'GET /users/{userId}/deletion-reasons': {
      about: 'TODO',
      reads: 'accountDeletionReasons { reason, reasonCode }',
    },
    'POST /users/{userId}/delete-account': {
      about: 'TODO',
      sends: 'pwd, reasonCode',
      reads: 'status',
    },
    'POST /users/{userId}/tierOnboarding': {
      about: 'TODO',
      sends: 'appId, accessToken',
    },
    'POST /users/{userId}/cbccApprovalOnboarding': {
      about: 'TODO',
    },
    'POST /verify/mobile/otp': {
      about: 'TODO',
      sends: 'isGiftCardPurchase, mobileNumber',
      reads: 'status, resendExpiryCounterInSeconds',
    },
    'POST /verify/mobile/verifyOtp': {
      about: 'TODO',
      sends: 'isGiftCardPurchase, mobileNumber, otp',
      reads: 'status, loyaltyUpdate, loyaltyAccountInfo { accountEnquiryStatus, mobileNumber, displayName }',
    },
    'POST /users/{userId}/verify/mobile/otp': {
      about: 'TODO',
      sends: 'affirmedRequest, mobileNumber, requestPageId',
      reads: 'status, resendExpiryCounterInSeconds',
    },
    'POST /users/{userId}/verify/mobile/verifyOtp': {
      about: 'TODO',
      sends: 'mobileNumber, otp, requestPageId',
      reads: 'status, loyaltyUpdate, loyaltyAccountInfo { accountEnquiryStatus, mobileNumber, displayName }',
    },
    'POST /users/{userId}/verify/device/verifyOtp': {
      about: 'TODO',
      sends: 'mobileNumber, otp',
      reads: 'status',
    },
    'POST /users/{userId}/mobile/forceupdate': {
      about: 'TODO',
    },
    'GET /users/{userId}/addresses': {
      about: 'TODO',
      reads: 'addresses Addresse',
    },
    'POST /users/{userId}/addresses': {
      about: 'TODO',
      sends:
        'addressType, cellphone, defaultAddress, email, firstName, landmark, latitude, line1, line2, longitude, postalCode, shippingAddress, shortAddressCode',
      reads: 'Addresse',
    },
    'GET /users/{userId}/addresses/{key}': {
      about: 'TODO',
      reads: 'Addresse',
    },
    'GET /users/{userId}/addresses/{id}': {
      about: 'TODO',
    },
    'PUT /users/{userId}/addresses/{id}': {
      about: 'TODO',
      sends:
        'addressType, cellphone, defaultAddress, email, firstName, landmark, latitude, line1, line2, longitude, postalCode, shippingAddress, shortAddressCode',
      reads: 'Addresse',
    },
    'PATCH /users/{userId}/addresses/{id}': {
      about: 'TODO',
      sends: 'defaultAddress',
      reads: 'Addresse',
    },
    'DELETE /users/{userId}/addresses/{id}': {
      about: 'TODO',
    },
    'POST /users/{userId}/addresses/{id}/{action}': {
      about: 'TODO',
      reads: 'Addresse',
    },
    'GET /users/{userId}/getWallet': {
      about: 'TODO',
      sends: 'requireSiteData',
      reads: 'Answer2',
    },
    'GET /users/{userId}/walletBalance': {
      about: 'TODO',
      sends: 'requireSiteData',
      reads: 'Answer2',
    },
    'GET /users/{userId}/getBalanceExpiryDetails': {
      about: 'TODO',
    },
    'GET /users/{userId}/getWalletTransactionDetails': {
      about: 'TODO',
      sends: 'durationInMonths, pageNumber',
      reads: 'walletTransactions { walletTransactions { type, amount Price, requestId, transactionDate } }',
    },
    'GET /users/{userId}/ovantipayPendingCashbackDetails': {
      about: 'TODO',
      reads:
        'totalPendingCashback, ovantiPayPendingWalletCashback { amount Price, concept { code }, expectedCreditDate, orderNumber }',
    },
    'GET /users/{userId}/issueDCNToWallet': {
      about: 'TODO',
      sends: 'dcnId',
      reads: 'Answer2',
    },
    'GET /users/{userId}/buyAgain': {
      about: 'TODO',
      reads: 'productDataList',
    },
    'GET /users/{userId}/getReferralTransactionDetails': {
      about: 'TODO',
      sends: 'pageId',
      reads:
        'pagination { currentPage, pageSize, totalPages, totalResults }, referralLink, totalIncentiveAmount Price, referralTransactions { referralTransactionsDetail { orderDate, concept, incentiveStatus, incentiveAmount Price } }',
    },
    'GET /users/{userId}/loyalty': {
      about: 'TODO',
      reads: 'Loyalty',
    },
    'POST /users/{userId}/loyalty/linkLoyaltyAccount': {
      about: 'TODO',
      sends: 'cardOrMobileNumber, linkType',
      reads: 'Loyalty',
    },
    'POST /users/{userId}/loyalty/linkCard': {
      about: 'TODO',
      sends: 'cardOrMobileNumber, linkType',
      reads: 'Loyalty',
    },
    'POST /users/{userId}/loyalty/requestOTP': {
      about: 'TODO',
      sends: 'verifyThrough',
      reads: 'Loyalty',
    },
    'POST /users/{userId}/loyalty/verifyOTP': {
      about: 'TODO',
      sends: 'otpValue, verifyThrough',
      reads: 'Loyalty',
    },
    'POST /users/{userId}/loyalty/claimLoyaltyAccount': {
      about: 'TODO',
      reads: 'Loyalty',
    },
    'POST /users/{userId}/loyalty/createLoyaltyAccount': {
      about: 'TODO',
      sends: 'mobileNumber',
      reads: 'Loyalty',
    },
    'POST /users/{userId}/loyalty/resetLoyaltyCard': {
      about: 'TODO',
    },
    'GET /users/{userId}/loyalty/lookup': {
      about: 'TODO',
      reads: 'accountEnquiryResult, mobileNumber, firstName, displayName, cardNumber',
    },
    'POST /users/{userId}/loyalty/createLoyaltyAccountAsync': {
      about: 'TODO',
      reads: 'accountCreationInitiated',
    },
    'POST /users/{userId}/loyalty/claim': {
      about: 'TODO',
      reads: 'linkingSuccessful',
    },
    'GET /users/{userId}/loyalty/loyaltyPassUrl': {
      about: 'TODO',
    },
    'GET /offers/{userId}/getCategories': {
      about: 'TODO',
    },
    'GET /offers/{userId}/merchantdetails': {
      about: 'TODO',
      sends: 'merchantId',
      reads:
        'data { name, logo_url, photo_url, outlets { id, name, human_location, lat, lng }, offers { offer_id, product_id, name, details, is_locked, redeemability } }',
    },
    'POST /offers/{userId}/redeem': {
      about: 'TODO',
      sends: 'appId, offer_id, product_id, outlet_id, merchant_pin, platform',
      reads: 'data { success }',
    },
    'POST /offers/{userId}/outlets': {
      about: 'TODO',
      sends: 'appId, keyword, category, radius, offset, is_show_locked',
      reads:
        'data { total_records, outlets { merchant_id, merchant_name, name, is_locked, lat, lang, human_location, photo_url, logo_url } }',
    },
    'POST /users/{userId}/cbcc/accountCreation': {
      about: 'TODO',
      reads: 'applicationStatus, applicationURL',
    },
    'GET /customer/subscriptions': {
      about: 'TODO',
      reads:
        'language, qrtConceptSubscriptionData { isSelected, qrtConceptData { code, name, imageUrl, subscriptionColumnName, url } }',
    },
    'POST /customer/subscriptions': {
      about: 'TODO',
      sends: 'communications { isSelected, subscriptionColumnName }, language',
      reads: 'subscriptionResult',
    },
    'POST /users/{userId}/addNotifDevice': {
      about: 'TODO',
      sends: 'deviceId, notifDeviceId',
    },
    'POST /users/{userId}/removeNotifDevice': {
      about: 'TODO',
      sends: 'deviceId, notifDeviceId',
    },
    'GET /users/{userId}/reviews': {
      about: 'TODO',
      reads: 'reviews Review',
    },
    'DELETE /users/{userId}/reviews': {
      about: 'TODO',
      sends: 'returnListFlag, reviewId',
      reads: 'reviews Review',
    },
    'GET /customer/feedback': {
      about: 'TODO',
      reads: 'feedbackTypes { code, description, isStoreSpecific, position }, storeData StoreData',
    },
    'POST /customer/feedback': {
      about: 'TODO',
      sends: 'message, name, email, platformType, mobileNumber, city, QvdNumber, feedbackType, storeName',
      reads: 'status',
    },
    'GET /referral/getReferralDiscount': {
      about: 'TODO',
      reads: 'discount, concept, referralEnabled',
    },
    'GET /users/{userId}/getCustomerDefaultPOS': {
      about: 'TODO',
      reads: 'customerdefaultPOSList { concept { code, name, imageUrl }, defaultPOS StoreData }',
    },
    'GET /users/{userId}/getPOSPerConcept': {
      about: 'TODO',
      sends: 'conceptCode',
      reads: 'pointOfServicess StoreData',
    },
    'POST /users/{userId}/updateDefaultPOS': {
      about: 'TODO',
      sends: 'customerContact { customerEmail, customerMobile, customerName }, conceptCode, name',
      reads: 'status',
    },
  },
  records: {
    Answer:
      'uid, displayUid, name, firstName, lastName, gender, dateOfBirthDay, dateOfBirthMonth, mobileNumber, loyaltyCardNumber, userGroupsHashString, isMobileNumberVerificationRequired, dataProcessingConsent, isAccountOkToDelete, isAccountDeletionInProgress, selectedLocation { countryIso, areaCode }',
    Loyalty:
      'active, cardNumber, displayName, firstName, emailId, mobileNumber, memberLinkingStatus, memberStatus, accountEnquiryStatus, loyaltyLinkingMode, loyaltyVerificationMode, verifiedUser, message, result, okToAccrue, okToRedeem, pointsAvailable, pendingPoints, conversionRate, loyaltyPointsValue Price, maximumRedeemablePoints, tierStatus, userTier, nextTierName, tierActivity, tierForMessageDisplay, processedTranxCount, pendingTranxCount, tierStartDate, tierExpiryDate, lastTierEvaluateDate, tierOnboardFlag, isTierBenefitEnabled, isCBCCUser, error { message, reason }',
    Price: 'currencyIso, formattedValue, priceType, value',
    Addresse:
      'id, firstName, cellphone, line1, line2, landmark, postalCode, shortAddressCode, addressType, country { isocode, name }, region Region, area Area, latitude, longitude, defaultAddress, shippingAddress, billingAddress, tempAddress, tempAddressPK',
    Region: 'isocode, name, countryIso',
    Area: 'code, name, rmsStoreCode',
    Answer2:
      'isOvantiPay, totalCredit Price, refundCredit Price, totalPromoCredit Price, totalExpiryAmount Price, walletExpiryDetails { balanceExpiryMonthYear, totalMonthlyExpiryBalance Price, references Reference }, cashback { cashbackId, cashbackBalance, sites Site, cashbackReferences Reference }, dcnIssuedAmount Price',
    Reference: 'amount, expirationDate, walletReferenceId, cashback, sites Site',
    Site: 'siteId, siteName, conceptCode, conceptName',
    Review: 'id, productName, product { id, code }, rating, headline, comment, date, status',
    StoreData:
      'id, name, displayName, rmsStoreCode, locationNumber, address Address, geoPoint { latitude, longitude }, workingHours, phone, pickupDirections, isWarehouse, isDefault',
    Address:
      'id, formattedAddress, addressLine1, country { isocode }, region { isocode, name }, area { code, name }, town, stateProvinceRegion, latitude, longitude',
  },
};
