import type { Contract } from './Contract';

export const broadleafCatalogue: Contract = {
  title: 'Broadleaf: catalogue and stores',
  service: 'broadleaf',
  base: '',
  address: 'TODO',
  calls: {
    'GET /api/product-data/productdata': {
      about: 'TODO',
      sends: 'concept, isWishlist, language, productIds, viewId',
      reads:
        'objectID, name { en, ar }, concept { en, ar }, manufacturerName { en, ar }, price, wasPrice, employeePrice, percentageDiscount, color { en, ar }, allCategories, itemType, imageFormat, thumbnailImg, shadeImageUrl, reviewAvgRating { avgProductRating, numberOfReview }, isSponsored, url { en, ar }, uri, baseProductId, gallaryImages, badge { code, id, cssStyle, position, title { en, ar }, visible }, showMoreColor, sibiling { code, color { en, ar }, thumbnail, shadeImage }, childDetail { childsDetails { code, size { en, ar }, inStock }, childDetails { sku, size, inStock } }, approvalStatus, inStock, stockWarehouseDetails, isConceptDelivery, referencesAvailable, productId, variantProductId, sku, skuList, productType, galleryImages { type, url }, primaryAssetContentUrl, advancedTags { code, id, cssStyle, position, name { en, ar }, searchableByName, priority }, showMoreColors, sibling { productId, sku, shadeColor { en, ar }, thumbnailImg, shadeImageUrl }, sizeAll, productOptions { Color }',
    },
    'GET /': {
      about: 'TODO',
    },
    'GET /api/menu/menus/amplience/fetch': {
      about: 'TODO',
      sends: 'app, depth, id',
      reads:
        'content { name, url, displayOrder, type, categoryBanners { urlLink }, _meta { deliveryId }, children { content { name, url } } }',
    },
    'GET /api/catalog/categories/size-facet-mappings': {
      about: 'TODO',
      sends: 'categoryCode',
      reads:
        'facetMappingDataList { facetMappingValueList { sourceFacetValue, targetFacetValueList }, targetFacetValueMap { XS?, S, M, L, XL } }',
    },
    'GET /api/catalog/categories/merchandisable': {
      about: 'TODO',
      reads:
        'znhome? { display, visual-nav { cid, title { en, ar }, position, img, link } }, pwhome? { display, visual-nav { cid, title { en, ar }, position, img, link } }',
    },
    'GET /api/catalog/categories/{code}/info': {
      about: 'TODO',
      reads: 'name, imageFormat, flexiblePlpWidth, is3X3',
    },
    'GET /api/catalog/products': {
      about: 'TODO',
      sends: 'productIds, productSkus',
      reads:
        'products { id, sku, name, uri, productType, inventoryType, skuList, options { id, label, type, attributeChoice { attributeName, type, allowedValues { value, label, displayOrder } }, itemChoice { choiceKey, variantIds?, specificItemChoice { product Product }, priceInfo { price { amount, currency }, basePrice { amount, currency } } } }, variants Product, primaryAsset { type, url, contentUrl, tags }, assets { type, url, contentUrl, tags }, priceInfo { price { amount, currency }, priceTypeDetails { basePrice { bestPrice { amount, currency } } } }, description, productAttributeDetails { groupName, groupDisplayName, style, attributeDetails AttributeDetail }, brand { value, displayValue }, breadcrumbs { id, label, uri }, careInstructions { url, value }, returnable, vendorSourced, codCategoryRestricted, ProductUSPMessage { assemblyProvided, warranty }, advancedTags { code, name, cssStyle, priority }, attributes { highlights { value }, eligibleForPickup { value }, eligibleForStandard { value } }, externalId, sizeGuideTemplateId, conceptDelivery, productDimensionDetails, crestlePriceInfo { amount, currency }, dynamicContentSupplier, vendorRef, vendorName, vendorType, includedProducts { type, quantity, variant { sku, name }, product { sku, name } }, referenceProductsDetails { { sourceProduct, colorCode, sku, size { en, ar } } } }',
    },
    'GET /api/catalog/products/basic': {
      about: 'TODO',
      sends: 'skuCode',
      reads: 'skuCode',
    },
    'GET /api/catalog/products/{sku}/references': {
      about: 'TODO',
      reads: 'type, sku',
    },
    'GET /api/catalog/products/{sku}/features': {
      about: 'TODO',
      reads: 'description',
    },
    'GET /api/catalog/free-gifts/{sku}': {
      about: 'TODO',
      reads: 'skuCode, freeProduct, freeVariant',
    },
    'POST /api/offers/marketing-messages': {
      about: 'TODO',
      sends: 'productIds',
      reads:
        'productDetailMessages { { priority, text, displayHint, link } }, cartItemMessages { { priority, text, displayHint, link } }',
    },
    'GET /api/inventory/stock': {
      about: 'TODO',
      sends: 'skuFieldReferences, skuFieldType, warehouse',
      reads: 'skurefrence { skuCode }, stock',
    },
    'GET /api/delivery/areas/{area}/estimate': {
      about: 'TODO',
      sends: 'vendorRef, vendorType',
      reads: 'deliveryEstimateMessage, formattedDeliveryDate, remainingCutoffTimeInMinutes',
    },
    'GET /api/inventory/availability': {
      about: 'TODO',
      sends: 'skus',
      reads: 'skuCode, available',
    },
    'POST /api/inventory/shop-sku-inventory/store/stock-availability': {
      about: 'TODO',
      sends: 'rmsStoreCode, lines { refId, skuCodes }',
      reads: 'success, lines { refId, lineId, availability, availableQty, formattedDeliveryDate }',
    },
    'GET /api/locations/regions': {
      about: 'TODO',
      sends: 'country, lang',
      reads: 'isocode, isocodeShort, isoShortCode, name, countryIso, warehouseCode',
    },
    'GET /api/locations/areas': {
      about: 'TODO',
      sends: 'country, lang, region',
      reads:
        'code, isocode, isoShortCode, name, latitude, longitude, rmsStoreCode, warehouseCode, deliveryZone',
    },
    'GET /api/stores/allStores/{country}': {
      about: 'TODO',
      sends: 'conceptShortCode, lang',
      reads: 'content Content',
    },
    'GET /api/stores/stock': {
      about: 'TODO',
      sends: 'isoCode, latitude, longitude, rmsCode, skuCode',
      reads:
        'skuCode, storeDetails { storeName, storeDistance, stock, stockCode, locationNumber, address { latitude, longitude }, workinghours }, indexToken',
    },
    'GET /api/stores/productStockAvailability': {
      about: 'TODO',
      sends: 'conceptShortCode, lang, products',
      reads: 'Content',
    },
    'POST /order-history': {
      about: 'TODO',
      reads:
        'result { order_id, orderdate, total, items { sku, name, price, quantity, status, image, estimatedDelivery } }',
    },
    'POST /order-history/details': {
      about: 'TODO',
    },
  },
  records: {
    Product:
      'id, sku, name, uri, optionValues { Theme, Amount, Color, Size, Capacity, Length? }, priceInfo { price { amount, currency } }, defaultPrice { amount, currency }, description, productAttributeDetails { groupName, groupDisplayName, style, attributeDetails AttributeDetail }, crestlePriceInfo { amount, currency }',
    AttributeDetail:
      'type { nameLabel, value }, colour { nameLabel, value }, style { nameLabel, value }, load { nameLabel, value }, model { nameLabel, value }, materialComposition { nameLabel, value }, careInstruction? { nameLabel, value }, fit { nameLabel, value }, occasion { nameLabel, value }, screen { nameLabel, value }, memory { nameLabel, value }, camera { nameLabel, value }, battery { nameLabel, value }, storage { nameLabel, value }, warranty { nameLabel, value }, finish { nameLabel, value }, capacity { nameLabel, value }, age { nameLabel, value }, standard { nameLabel, value }, noise? { nameLabel, value }, door { nameLabel, value }, timer { nameLabel, value }',
    Content:
      'id, name, displayName, rmsStoreCode, locationNumber, address Address, geoPoint { latitude, longitude }, workingHours, phone, pickupDirections, isWarehouse',
    Address:
      'id, formattedAddress, addressLine1, country { isocode }, region { isocode, name }, area { code, name }, town, stateProvinceRegion, latitude, longitude',
  },
};
