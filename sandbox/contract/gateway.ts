import type { Contract } from './Contract';

export const gateway: Contract = {
  title: 'Gateway',
  service: 'commerce',
  base: '',
  address: 'TODO',
  calls: {
    'POST /varnelshopscommercews/oauth/token': {
      about: 'TODO',
      sends: 'client_id, country, grant_type, password, refresh_token, username',
      reads: 'access_token, token_type, expires_in, user_type, refresh_token, username',
    },
    'GET /varnelshopscommercews/cache/v3/{site}/{language}/products/{product}': {
      about: 'TODO',
      sends: 'options',
      reads: 'Answer',
    },
    'GET /varnelshopscommercews/cache/v3/{site}/{language}/deliveryEstimate/': {
      about: 'TODO',
    },
    'GET /api/product-data/productdata': {
      about: 'TODO',
      sends: 'concept, isWishlist, language, productIds, viewId',
      reads:
        'objectID, name { en, ar }, concept { en, ar }, manufacturerName { en, ar }, price, wasPrice, employeePrice, percentageDiscount, color { en, ar }, allCategories, itemType, imageFormat, thumbnailImg, shadeImageUrl, reviewAvgRating { avgProductRating, numberOfReview }, isSponsored, url { en, ar }, uri, baseProductId, gallaryImages, badge { code, id, cssStyle, position, title { en, ar }, visible }, showMoreColor, sibiling { code, color { en, ar }, thumbnail, shadeImage }, childDetail { childsDetails { code, size { en, ar }, inStock }, childDetails { sku, size, inStock } }, approvalStatus, inStock, stockWarehouseDetails, isConceptDelivery, referencesAvailable, productId, variantProductId, sku, skuList, productType, galleryImages { type, url }, primaryAssetContentUrl, advancedTags { code, id, cssStyle, position, name { en, ar }, searchableByName, priority }, showMoreColors, sibling { productId, sku, shadeColor { en, ar }, thumbnailImg, shadeImageUrl }, sizeAll, productOptions { Color }',
    },
    'GET /mobile/rn/ver/{country}/{file}': {
      about: 'TODO',
    },
    'GET /rn/ver/{country}/{file}': {
      about: 'TODO',
      reads: 'Answer',
    },
    'GET /reactapps/ver/{country}/{file}': {
      about: 'TODO',
      reads: 'Answer',
    },
    'GET /config/{environment}/{country}/{file}': {
      about: 'TODO',
      reads:
        'searchPlaceholder? { en, ar }, globalMessages? { basket_usp? { en, ar } }, apiErrorMessages { { en } }, bloomreachConfig { warehouseField? }, crestleProductId?, DeveloperOptions { isSessionPerfTrackingEnabled }, isVisualNavigationEnabled, maintenanceMessage?, monetate { channelId }, isSplashVideoEnabled',
    },
    'PATCH /config': {
      about: 'TODO',
      sends:
        'isVisualNavigationEnabled, maintenanceMessage?, monetate { channelId }, isSplashVideoEnabled, first',
      reads:
        'isVisualNavigationEnabled, maintenanceMessage?, monetate { channelId }, isSplashVideoEnabled, first',
    },
    'GET /user-country': {
      about: 'TODO',
      reads: 'country',
    },
  },
  records: {
    Answer:
      'isMaintenance { ios, android }, isConceptDisabled { ios, android }, isOmanSupported { ios, android }, supportedVersion { ios { minimum, force }, android { minimum, force } }, configVersion { ios, android }, configVersionBl { ios, android }, prodDefaultConfig, uatDefaultConfig, prodDefaultConfigBl, uatDefaultConfigBl, prodDefaultConfigPrimary',
  },
};
