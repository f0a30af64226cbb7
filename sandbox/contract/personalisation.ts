import type { Contract } from './Contract';

export const monetate: Contract = {
  title: 'monetate',
  service: 'monetate',
  base: '',
  address: 'TODO',
  calls: {
    'POST /api/engine/v1/decide/varnel': {
      about: 'TODO',
      sends:
        'channel, deviceId, events { eventType, requestId, includeReporting, pageType, path, userAgent?, customVariables { variable, value }, cartLines { pid, sku, currency, quantity, value }, products { productId, sku }, url, categories, pageEvents?, purchaseId, purchaseLines? { pid, sku, currency, quantity, value }, endcapImpressions { actionId, products { productId, sku, slotIndex, recsetId } }, endcapClicks? { actionId, products { productId, sku, slotIndex, recsetId } }, impressionIds }, customerId',
      reads:
        'meta { code, errors }, data { responses { requestId, actions { actionType, component, isControl, actionId, experienceId, impressionId, impressionReporting { experience_label, variant_label, tags }, json { app_actions { slotNodeId, pageType, visible, metadata { promo_msg_en, promo_msg_ar, promo_bg_color, promo_navigation, promo_link, promo_html_en, promo_html_ar, slotId, type, banner_url_en, banner_url_ar, banner_info_en, banner_info_ar, segmentation { women, men? }, filter, sort, text, text_ar, position } }, showNewFilter }, items { id, productContextId, itemGroupId, nameEn, nameAr, link, urlAr, brand, brandAr, typeEn, typeAr, colorVariantCode, imageLink, galleryImages, concept, categories, price, salePrice, employeePrice, badgeTitle1En }, socialProofData { proofType, lookbackMinutes, products { productId, count } } } } }',
    },
  },
};

export const strands: Contract = {
  title: 'strands',
  service: 'strands',
  base: '',
  address: 'TODO',
  calls: {
    'GET /api2/recs/item/get.sbs': {
      about: 'TODO',
      sends: 'amount, apid, item, tpl, user',
      reads:
        'result { code, description, reqId, tpl, recommendations { itemId, metadata { name, link, picture, price, tags, properties { brand, baseProduct, colorVariantCode, wasPrice, typeEn, typeAr } } } }',
    },
    'GET /api2/event/{name}': {
      about: 'TODO',
      sends: 'apid, item, orderid, user',
      reads: 'result { code, description }',
    },
  },
};

export const vue: Contract = {
  title: 'vue',
  service: 'vue',
  base: '',
  address: 'TODO',
  calls: {
    'POST /recommendations': {
      about: 'TODO',
      sends:
        'page, user, language, country, concept, catalogs? { varnel { context { id, cart_value }, fields, filters { field, value, operator } } }',
      reads:
        'correlationId, modules { slot_id, module_id, module_name, module_title, tiles { id, name }, data { id, code, colorVariantCode, title, brand, concept, image_link, price, sale_price, employee_price, type_en, type_ar } }',
    },
  },
};
