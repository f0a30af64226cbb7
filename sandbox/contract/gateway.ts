import type { Contract } from './Contract';

export const gateway: Contract = {
  title: 'Commerce gateway',
  service: 'commerce',
  base: '',
  address:
    '`API_BASE_URL` of the build; for the version file in other builds and the Broadleaf root the `VERSION_BASE_URL` values',
  questions: [
    'Which key of the version file names the configuration of the Hybris apps? For Broadleaf it is `configVersionBl`.',
    'What does the token endpoint want beside `client_id`?',
  ],
  calls: {
    'GET /mobile/rn/ver/{country}/{file}': {
      about:
        'The version file of a brand, "zento.json", by which an app starts, is updated or closed. All but the default addresses is split into ios and android',
      reads: 'VersionFile',
    },
    'GET /reactapps/ver/{country}/{file}': {
      about: 'The same for test builds',
      reads: 'VersionFile',
    },
    'GET /rn/ver/{country}/{file}': {
      about: 'The same for the Broadleaf root',
      reads: 'VersionFile',
    },
    'GET /config/{environment}/{country}/{file}?': {
      about:
        'Settings that differ from the built-in ones in `src/config/presets/`, in the same form; the version file names the address',
    },
    'POST /varnelshopscommercews/oauth/token?': {
      about: 'Tokens of guests and shoppers',
      sends: 'client_id, grant_type, username, password, refresh_token, country',
      reads: 'access_token, refresh_token, expires_in, username',
    },
    'GET /varnelshopscommercews/cache/v3/{site}/{language}/products/{product}': {
      about: 'A product’s names and pictures, the same for everybody',
      sends: 'options',
      reads: 'Product',
    },
    'GET /api/product-data/productdata': {
      about: 'Products by their codes, as the search writes them',
      sends: 'productIds, concept, language, viewId, isWishlist',
    },
  },
  records: {
    VersionFile:
      'isMaintenance, isConceptDisabled, isOmanSupported, supportedVersion { minimum, force }, configVersion?, configVersionBl, prodDefaultConfig, uatDefaultConfig, prodDefaultConfigBl, uatDefaultConfigBl, prodDefaultConfigPrimary',
  },
};
