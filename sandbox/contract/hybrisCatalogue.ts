import type { Contract } from './Contract';

export const hybrisCatalogue: Contract = {
  title: 'Hybris: catalogue and stores',
  service: 'commerce',
  base: '/varnelshopscommercews/v2/{site}/{language}',
  address: 'TODO',
  calls: {
    'GET /concepts/{concept}/getDeliveryInfo': {
      about: 'TODO',
      reads: 'shippingChargeDetails { key, value }',
    },
    'GET /concepts': {
      about: 'TODO',
      sends: 'token',
      reads: 'concepts',
    },
    'GET /facets/filter/facet-mapping/{category}': {
      about: 'TODO',
      reads:
        'facetMappingDataList { facetMappingValueList { sourceFacetValue, targetFacetValueList }, targetFacetValueMap { XS?, S, M, L, XL } }',
    },
    'GET /emi/partnerBanks': {
      about: 'TODO',
    },
    'GET /products/recentlyViewedProducts': {
      about: 'TODO',
    },
    'GET /v3/products/recentlyViewedProducts': {
      about: 'TODO',
      sends: 'userId',
      reads: 'currentPage, totalPageCount, totalProductCount, products Answer',
    },
    'GET /products/sizeGuide/{code}': {
      about: 'TODO',
      reads: 'sizeGudideText',
    },
    'POST /products/updateReviewUsefullness': {
      about: 'TODO',
      sends: 'reviewId, useful',
      reads: 'status',
    },
    'POST /products/outofstockNotifyEmail/{product}': {
      about: 'TODO',
      sends: 'notifyEmail',
      reads: 'status',
    },
    'GET /products/{product}': {
      about: 'TODO',
      sends: 'deviceId, options',
      reads: 'Answer',
    },
    'GET /products/{product}/variantDetail': {
      about: 'TODO',
      sends: 'deviceId',
      reads: 'Answer',
    },
    'GET /products/{product}/pricePromotionData': {
      about: 'TODO',
      sends: 'deviceId',
      reads:
        'price Price, basePrice BasePrice, loyaltyPoints, potentialPromotions { code, title, promotionType, browseUrl, couldFireMessages, flashSale { flashSale, flashSaleQty } }, employeePrice BasePrice, productPromotionExpiryInfoData { showTimer, timerStartTime, timerEndTime }',
    },
    'GET /products//{product}/samedayDeliveryMessage': {
      about: 'TODO',
      reads: 'message, tooltip, cutoffHours, cutoffMinutes, timerRequired',
    },
    'POST /products/{product}/reviews': {
      about: 'TODO',
      sends: 'alias, comment, headline, rating',
      reads: 'status',
    },
    'GET /v3/products/{product}/ovantiEarnings': {
      about: 'TODO',
      reads:
        'cbccPointsForUser, loyaltyPointsDataForTier { tierName, loyaltyBasePoints, loyaltyBonusPoints, loyaltyPoints, bonusPercent }',
    },
    'GET /v3/products/{product}': {
      about: 'TODO',
      sends: 'deviceId, isBasicReq, options, userId',
      reads:
        'code, colorVariantCode, productReferences { referenceType, title, quantity, target Answer }, price Price, basePrice BasePrice, tabbyEmiData TabbyEmiData, tamaraEMIData TabbyEmiData, emiData EmiData, stock Stock, purchasable, threshold, badges { position, visible, badges { code, cssStyle, title } }, potentialPromotions { code, title, promotionType, browseUrl, couldFireMessages, flashSale { flashSale, flashSaleQty } }, variants Variant2, selectedVariant Answer, deliveryEstimateData { deliveryEstimateMessage, formattedDeliveryDate, remainingCutoffTimeInMinutes }, employeePrice BasePrice, promotionTimer { showTimer, timerStartTime, timerEndTime }, atpEnable, atpEndPointURL, distributionGroup, sviAccessToken { accessToken }',
    },
    'GET /v3/activedeliveryzones': {
      about: 'TODO',
      reads: 'zone, deliveryCharge?, freeDeliveryThreshold, gdmsDeliveryCharge?, gdmsFreeDeliveryThreshold?',
    },
    'POST /storeLocator': {
      about: 'TODO',
      sends: 'access_token',
      reads:
        'pagination { currentPage, pageSize, totalPages, totalResults }, pointOfServicess { id, name, displayName, rmsStoreCode, locationNumber, address { id, formattedAddress, addressLine1, country { isocode }, region { isocode, name }, area { code, name }, town, stateProvinceRegion, latitude, longitude }, geoPoint { latitude, longitude }, workingHours, phone, pickupDirections, isWarehouse }, regions { regions { isocode, isocodeShort, isoShortCode, name, countryIso, warehouseCode } }',
    },
    'GET /v3/pos': {
      about: 'TODO',
    },
    'GET /v3/product/store-stock': {
      about: 'TODO',
      sends: 'indexToken, isoCode, latitude, longitude, productCode, rmsCode',
      reads:
        'productCode, stockData { storeName, latitude, longitude, rmsCode, workinghours, displayName, storeDistance, stockStatus, stockCode }, indexToken',
    },
    'POST /v3/stock/storeInventory': {
      about: 'TODO',
      sends: 'areaCode, country, siteId, lines { refId, products }',
      reads: 'success, lines { refId, lineId, availability, availableQty, formattedDeliveryDate }',
    },
    'GET /v3/deliveryEstimate': {
      about: 'TODO',
      sends: 'areaCode, productCode',
      reads: 'deliveryEstimateMessage, formattedDeliveryDate, remainingCutoffTimeInMinutes',
    },
    'POST /cmsPage': {
      about: 'TODO',
      sends: 'pageId, userGrouphash',
      reads:
        'pageId, pageName, slots { slotId, components { type, title, layoutName, products, rotatingImagesData RotatingImagesData, trendingBanners RotatingImagesData, responsiveRow, responsiveColumn, link { linkName, url } } }',
    },
    'POST /departments/{department}/cmsPage': {
      about: 'TODO',
    },
    'GET /navigation': {
      about: 'TODO',
      reads:
        'navNodes { nodeId, nodeType, title, childNodes { nodeId, nodeType, title, childNodes { nodeId, nodeType, title, navigationData, iconLeft, childNodes { nodeId, nodeType, title, navigationData, iconLeft } }, navigationData, iconLeft } }',
    },
    'GET /stock/sse': {
      about: 'TODO',
      reads: 'isSSEActive',
    },
    'GET /regions': {
      about: 'TODO',
      sends: 'country, lang',
      reads: 'isocode, isocodeShort, isoShortCode, name, countryIso, warehouseCode',
    },
    'GET /areas': {
      about: 'TODO',
      sends: 'lang, region',
      reads:
        'code, isocode, isoShortCode, name, latitude, longitude, rmsStoreCode, warehouseCode, deliveryZone',
    },
    'GET /nationaladdress/{code}': {
      about: 'TODO',
      reads:
        'shortAddress, messageCode, line1, formattedStreetDetails, postalCode, latitude, longitude, regionCode, areaCode',
    },
    'POST /loyalty/memberLookup': {
      about: 'TODO',
    },
  },
  records: {
    Answer:
      'code, id, baseProduct, baseProductPK, colorVariantCode, name, url, productURL, color, brand { name, code }, concept { code, name }, categories Category, pdpCategories Category, breadcrumb Category, itemType, images { format, url }, galleryImages { index, images { format, url } }, summary, description, featureModule { key, value { url } }, keyBenefits, averageRating, numberOfReviews, reviewSummary ReviewSummary, reviews Review, sizeGuideCode, conceptDelivery, returnable, isClickCollectEligible, productUSPMessage ProductUSPMessage, bundleCalculation, extraProductDetails { dimensions }, extendedProductsReferences { referenceType, target { code, name } }, isPreCheckOutViewRequired, variantType, variants Variant, price Price, basePrice BasePrice, tabbyEmiData TabbyEmiData, tamaraEMIData TabbyEmiData, emiData EmiData, stock Stock, stockWarehouseDetails { key, value }, purchasable, employeePrice BasePrice, threshold, badges { position, visible, badges { code, cssStyle, title } }, potentialPromotions, selectedVariant Answer, deliveryEstimateData { deliveryEstimateMessage, formattedDeliveryDate, remainingCutoffTimeInMinutes }, groupedKeyBenefits { title, values }, vendor { type, code, name }, atpEnable, atpEndPointURL, distributionGroup, sviAccessToken { accessToken }',
    Category: 'code, name, url, imageFormat',
    ReviewSummary:
      'oneStartRatingCount, twoStartRatingCount, threeStartRatingCount, fourStartRatingCount, fiveStartRatingCount, totalReview',
    Review: 'id, headline, comment, rating, principalName, displayDate, reviewUsefulCount, reviewTotalCount',
    ProductUSPMessage: 'assemblyProvided, assemblyRequired, warranty',
    Variant: 'code, size, isSelected, stock Stock',
    Stock: 'stockLevel, isOutOfStock, stockLevelStatus',
    Price: 'currencyIso, formattedValue, priceType, value, was_price?, wasPrice, employeePrice',
    BasePrice: 'currencyIso, formattedValue, priceType, value',
    TabbyEmiData: 'eligible, installmentsCount, priceData { currencyIso, value }',
    EmiData: 'eligible, emiThreshold, priceData { value }',
    Variant2: 'code, color, colorEn, colorImageUrl, isSelected, hasSwatches, stock Stock, variants Variant',
    RotatingImagesData:
      'name, medias { url }, urlLink, urlLinkList, templateData { templateId, heading Heading, subHeading Heading, ContentAreaAlignmentMobileEn, ContentAreaAlignmentMobileAr, mobileCTAStyle, CTA { text, landingURL, mobileTextColor, mobileBackgroundColor, mobileFontSize } }, startTime, endTime, bannerTitle',
    Heading: 'text, mobileFontSize, mobileFontWeight, mobileTextColor',
  },
};
