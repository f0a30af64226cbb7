import type { Contract } from './Contract';

export const algolia: Contract = {
  title: 'algolia',
  service: 'algolia',
  base: '',
  address: 'TODO',
  calls: {
    'POST /1/indexes/*/queries': {
      about: 'TODO',
      sends: 'requests { indexName, params }',
      reads:
        'results { hits { objectID, name { en, ar }, concept { en, ar }, manufacturerName { en, ar }, price, wasPrice, employeePrice, percentageDiscount, color { en, ar }, allCategories, itemType, imageFormat, thumbnailImg, shadeImageUrl, reviewAvgRating { avgProductRating, numberOfReview }, isSponsored, url { en, ar }, uri, baseProductId, gallaryImages, badge { code, id, cssStyle, position, title { en, ar }, visible }, showMoreColor, sibiling { code, color { en, ar }, thumbnail, shadeImage }, childDetail { childsDetails { code, size { en, ar }, inStock }, childDetails { sku, size, inStock } }, approvalStatus, inStock, stockWarehouseDetails { key, value }, isConceptDelivery, referencesAvailable, productId, variantProductId, sku, skuList, productType, galleryImages { type, url }, primaryAssetContentUrl, advancedTags { code, id, cssStyle, position, name { en, ar }, searchableByName, priority }, showMoreColors, sibling { productId, sku, shadeColor { en, ar }, thumbnailImg, shadeImageUrl }, sizeAll, productOptions { Color }, flashSaleData { initialQty, remainingQty }, bundleDetails { quantity, bundlePrice }, fccTracking { clickUrl, impressionUrl?, viewUrl? }, query, popularity, _highlightResult { query { value }, name { en { value }, ar { value } } } }, nbHits, page, hitsPerPage, facets { inStock, inStockSSE, approvalStatus, allCategories { znwomen-shoes?, znhome? }, { Red, Zento, BUYITAGAIN, L, S, M, XL, XS?, Black, White?, Gold, Silver?, New, exclusive, Single, Voltari }, sizeAll { L, S, M, XL, XS?, Single }, itemType { egiftcard, product, membership, service }, price, wasPrice, percentageDiscount, onlineDate, onlineDays, sizeRank, rating, vendorRef }, facets_stats { price { min, max }, wasPrice { min, max }, percentageDiscount { min, max }, onlineDate { min, max }, onlineDays { min, max }, sizeRank { min, max }, rating { min, max } }, query, index, queryID, indexUsed, userData { redirect } }',
    },
    'POST /1/indexes/{index}/query': {
      about: 'TODO',
    },
    'GET /1/indexes/{index}/{code}': {
      about: 'TODO',
      reads:
        'objectID, name { en, ar }, desc { en, ar }, isCmsCategory, breadcrumbs { code, name { en, ar } }, imageFormat, firstLevelCategoryCode, flexiblePlpWidth, is3X3, facets { name, title { en, ar }, priority, sort, className, collapsed, maxThreshold }, upfrontFilters? { name, title { en, ar }, upfrontPriority }, algoliaAnalytics { en { facetName, facetValue, facetCount }, ar { facetName, facetValue, facetCount } }',
    },
    'POST /1/events': {
      about: 'TODO',
      sends: 'events { eventType, eventName, index, userToken, queryID, objectIDs, positions }',
      reads: 'status, message',
    },
  },
};

export const bloomreach: Contract = {
  title: 'bloomreach',
  service: 'bloomreach',
  base: '',
  address: 'TODO',
  calls: {
    'GET /api/v1/core/': {
      about: 'TODO',
      sends:
        '_br_uid_2?, account_id?, auth_key, domain_key, efq, fl, fq, q, ref_url?, request_id, request_type?, rows, search_type, sort, start, url, view_id',
      reads:
        'response { numFound, start, docs Doc }, facet_counts { facets { name, type, value { name, count, start, end } } }, category_map { znhome?, znwomen-shoes?, pwhome? }, autoCorrectQuery, keywordRedirect',
    },
    'GET /api/v2/suggest/': {
      about: 'TODO',
      sends:
        '_br_uid_2?, account_id?, auth_key, catalog_views, domain_key, q, ref_url?, request_id, request_type?, url, view_id',
      reads:
        'queryContext { originalQuery }, suggestionGroups { catalogName, view, querySuggestions { query, displayText }, searchSuggestions Doc }',
    },
    'POST /mapper': {
      about: 'TODO',
      sends:
        'requests { indexName, params }, header { country, lang, concept, env, originalUrl, pageType, url }, queryFcc',
      reads:
        'results { hits { objectID, name { en, ar }, concept { en, ar }, manufacturerName { en, ar }, price, wasPrice, employeePrice, percentageDiscount, color { en, ar }, allCategories, itemType, imageFormat, thumbnailImg, shadeImageUrl, reviewAvgRating { avgProductRating, numberOfReview }, isSponsored, url { en, ar }, uri, baseProductId, gallaryImages, badge { code, id, cssStyle, position, title { en, ar }, visible }, showMoreColor, sibiling { code, color { en, ar }, thumbnail, shadeImage }, childDetail { childsDetails { code, size { en, ar }, inStock }, childDetails { sku, size, inStock } }, approvalStatus, inStock, stockWarehouseDetails, isConceptDelivery, referencesAvailable, productId, variantProductId, sku, skuList, productType, galleryImages { type, url }, primaryAssetContentUrl, productOptions { Color }, advancedTags { code, id, cssStyle, position, name { en, ar }, searchableByName, priority }, showMoreColors, sibling { productId, sku, shadeColor { en, ar }, thumbnailImg, shadeImageUrl }, sizeAll, bundleDetails { quantity, bundlePrice }, flashSaleData { initialQty, remainingQty } }, nbHits, page, hitsPerPage, facets { inStock, inStockSSE, approvalStatus, allCategories { znwomen-shoes?, znhome? }, { L, S, M, XL, XS?, Black, White?, Gold, Red, Silver?, Zento, New, BUYITAGAIN, exclusive, Single }, sizeAll { L, S, M, XL, XS?, Single }, vendorRef, itemType { product }, price, wasPrice, percentageDiscount, onlineDate, onlineDays, sizeRank, rating }, facets_stats { price { min, max }, wasPrice { min, max }, percentageDiscount { min, max }, onlineDate { min, max }, onlineDays { min, max }, sizeRank { min, max }, rating { min, max } }, query, index, queryID }, category { objectID, name { en, ar }, desc { en, ar }, isCmsCategory, breadcrumbs { code, name { en, ar } }, imageFormat, firstLevelCategoryCode, flexiblePlpWidth, is3X3, facets, upfrontFilters? { name, title { en, ar }, upfrontPriority }, algoliaAnalytics { en { facetName, facetValue, facetCount }, ar { facetName, facetValue, facetCount } } }',
    },
    'GET /pix.gif': {
      about: 'TODO',
      sends:
        'abtest, acct_id, appVersion, aq, basket, basket_value, cat, cat_id, cookie2, currency, customer_country, debug, domain_key, etype, group, is_conversion, item_id, order_id, orig_ref_url, prod_id, prod_name, ptype, q, rand, search_term, sku, title, type, url, user_id, view_id, wid, wq, wrid, wty',
    },
  },
  records: {
    Doc: 'pid, title, price, sale_price, promotions, badge, thumb_image, description, concept, manufacturerName, showMoreColor, sibling, reviewAvgRating, allCategories, referencesAvailable, itemType, color, shadeImageUrl, thumbnailImg, categoryFacetValue, galleryImages, sizeAll, employeePrice, colorAll, skuid, skuCode, skuList, baseProductId, low_price, low_sale_price, variants { skuid, size, sku_price, sku_sale_price }, sku_price, sku_sale_price, productType, conceptAll, manufacturerNameAll, siblingItems, materialCompositionAll, conceptDelivery, percentageDiscount, url',
  },
};
