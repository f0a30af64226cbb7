import type { Contract } from './Contract';

export const social: Contract = {
  title: 'social',
  service: 'social',
  base: '',
  address: 'TODO',
  calls: {
    'GET /{provider}': {
      about: 'TODO',
    },
    'POST /{provider}': {
      about: 'TODO',
      sends: 'email',
      reads: 'email, token, issuedAt, expiryAt, firstName, fullName, authorizationCode',
    },
  },
};

export const recaptcha: Contract = {
  title: 'recaptcha',
  service: 'recaptcha',
  base: '',
  address: 'TODO',
  calls: {
    'POST /clients': {
      about: 'TODO',
      sends: 'siteKey?',
      reads: 'id',
    },
    'POST /tokens': {
      about: 'TODO',
      sends: 'siteKey?, action',
      reads: 'token',
    },
  },
};

export const geocoding: Contract = {
  title: 'geocoding',
  service: 'geocoding',
  base: '',
  address: 'TODO',
  calls: {
    'GET /maps/api/geocode/json': {
      about: 'TODO',
      sends: 'address, key, language',
      reads:
        'status, results { address_components { long_name, short_name, types }, formatted_address, geometry { location { lat, lng } }, place_id, types }',
    },
    'GET /maps/api/place/autocomplete/json': {
      about: 'TODO',
      sends: 'components, input, key, language',
      reads: 'status, predictions { description, place_id }',
    },
    'GET /maps/api/place/details/json': {
      about: 'TODO',
      sends: 'key, language, place_id',
      reads:
        'status, result { address_components { long_name, short_name, types }, formatted_address, geometry { location { lat, lng } }, place_id, types }',
    },
  },
};

export const maps: Contract = {
  title: 'maps',
  service: 'maps',
  base: '',
  address: 'TODO',
  calls: {
    'GET /tiles/{language}/{level}/{column}/{row}': {
      about: 'TODO',
    },
  },
};

export const collectionpoints: Contract = {
  title: 'collectionpoints',
  service: 'collectionpoints',
  base: '',
  address: 'TODO',
  calls: {
    'GET /api/v0.2/client/collectionpoint/list': {
      about: 'TODO',
      sends: 'appKey, cod, country, lang, lat, lon',
      reads:
        'msg, code, data { id, siteId, stationId, collectionPointId, stationName, addressInfo, extraInfo, areaName, city, country, countryIsoCode, zipCode, phone, lat, lng, distance, avlLimit, category, driverName, isCodSupport, isOwnStore, isProofOfDelivery }',
    },
  },
};

export const textGeneration: Contract = {
  title: 'textGeneration',
  service: 'textGeneration',
  base: '',
  address: 'TODO',
  calls: {
    'POST /engines/{model}/chat/completions': {
      about: 'TODO',
    },
  },
};

export const liveStock: Contract = {
  title: 'Live stock',
  service: 'stock',
  base: '',
  address:
    '`stockServiceUrl` of the configuration, with the path that a product names in `atpEndPointURL`; that may also be a whole address',
  calls: {
    'POST /availability?': {
      about: 'Pieces of this minute, with the key that came with the product',
      sends: 'lines { lineId, itemId, deliveryMethod, distributionGroupId, productClass, unitOfMeasure }',
      reads: 'lines { lineId, networkAvailabilities { totalAvailableQuantity } }',
    },
  },
};

export const identity: Contract = {
  title: 'identity',
  service: 'identity',
  base: '',
  address: 'TODO',
  calls: {
    'GET /sync': {
      about: 'TODO',
      sends: 'screen, sptoken, ssphost, sspid',
    },
    'GET /partner': {
      about: 'TODO',
      sends: 'brandid, consent, tcf, zenithid',
    },
  },
};

export const updates: Contract = {
  title: 'updates',
  service: 'updates',
  base: '',
  address: 'TODO',
  calls: {
    'GET /check': {
      about: 'TODO',
      sends: 'deploymentKey?, running',
      reads: 'update { label, isMandatory?, isBroken? }',
    },
    'POST /ready': {
      about: 'TODO',
      sends: 'label',
    },
  },
};

export const events: Contract = {
  title: 'events',
  service: 'events',
  base: '',
  address: 'TODO',
  calls: {
    'POST /performance/ae/en/': {
      about: 'TODO',
      sends:
        'exceptionType, reportingType, message, errorType, reason, errorString, source, httpCode, qrt_oattr_ver, qrt_oattr_code, qrt_oattr_type, traceId, conceptName, userLanguage, userTerritory, endPoint, duration',
    },
    'POST /': {
      about: 'TODO',
    },
  },
};
