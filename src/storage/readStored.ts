import { isRecord } from '@/utils/isRecord';
import { Logger } from '@/utils/Logger';
import { parseJson } from '@/utils/parseJson';

/** Stands for each field of a record. */
const EACH = '*';

/** Forms that readers rely on, by key and by example: '' is a text, 0 a number. All other values may have any form. */
const EXAMPLES: Partial<Record<string, unknown>> = {
  ACCOUNT_TOUR_LAUNCHES: 0,
  ADVERTISING_PARTNER_ID: '',
  ALGOLIA_UNIQUE_USER_ID: '',
  APP_LAUNCH: 0,
  APP_REVIEW_DUE: 0,
  BLOOMREACH_VISITOR: '',
  BL_DELETED_CARTITEMS: [{ sku: '' }],
  CART_ALERT: { [EACH]: { productNames: [''] } },
  CONFIG_ADDRESS: '',
  CUSTIMER_CART_INFO: { [EACH]: {} },
  DEV_CONFIG_SECTIONS: {},
  DEV_ENV_PRESETS: {},
  DEV_FEATURE_FLAGS: {},
  DEV_SETTINGS: {},
  DEV_TIMED_PERF_DATA: { [EACH]: [0] },
  FCC_PRODUCT_INFO: [''],
  GDMS_ORDER_RESCHEDULE_INFO: [[]],
  GUEST_CART_CODE: '',
  GUEST_CART_GUID: '',
  GUEST_CART_LEFT: { code: '', guid: '' },
  INAPP_POPUP_DATA: { [EACH]: { count: 0 } },
  INSTALLED_STORE: '',
  LAST_APP_VERSION: '',
  LAST_DATE_FOR_ANDROID_PUSH_NOTIFY_PROMPT: '',
  LAST_DATE_OF_LOCATION_PROMPT: '',
  LAST_PLACES: [{}],
  LAST_VIEWED_BASE_PRODUCT_ID: '',
  ORDERED_CARTS: { [EACH]: 0 },
  PLACE_OF_NEXT_ADDRESS: { area: {}, country: '' },
  RECENTLY_VIEWED_PRODUCTS: [{ code: '', customerId: '' }],
  RECENT_SEARCHES: [],
  RECOMMENDATION_USER_ID: '',
  REGISTER_CART_CODE: '',
  REGISTER_CART_GUID: '',
  SELECTED_GDMS_CITY: { value: '' },
  SELECTED_GDMS_WAREHOUSE: '',
  TOKEN: { user_type: '' },
  TRACE_ID: '',
  UNFINISHED_ORDER: [
    {
      request: {},
      shopper: '',
      country: '',
      sentAt: 0,
      stage: '',
      stageAt: 0,
      followedUntil: 0,
    },
  ],
  USER_HASH: '',
  VISIT_COUNTS: 0,
  defaultDepartment: '',
  deptSelectedTimeStamp: 0,
  lastProductStack: [],
  splashVideoLocalPath: '',
  splashVideoTimeout: 0,
};

/** The value in the form of the example, or undefined. Odd entries of a list cost only themselves. */
function convertTo(example: unknown, value: unknown): unknown {
  if (typeof example === 'string')
    return typeof value === 'number' ? String(value) : checkType('string', value);
  // Some values are stored as JSON within JSON.
  const content = parseJson(value);
  if (typeof example === 'number') return checkType('number', content);
  if (content === undefined || content === null) return undefined;
  if (Array.isArray(example))
    return [content].flat().filter((entry) => example.every((form) => hasForm(form, entry)));
  if (!isRecord(content) || !isRecord(example)) return undefined;
  const names = Object.keys(EACH in example ? content : example);
  return names.every((name) => hasForm(example[name] ?? example[EACH], content[name])) ? content : undefined;
}

/** Lists within lists must be lists already. */
const hasForm = (example: unknown, value: unknown): boolean =>
  Array.isArray(example) === Array.isArray(value) && convertTo(example, value) !== undefined;

const checkType = (type: string, value: unknown): unknown => (typeof value === type ? value : undefined);

/** Some keys end with a country or with what a list is about. */
const exampleOf = (key: string): unknown => EXAMPLES[key] ?? EXAMPLES[key.split(/ |_[a-z]{2}$/)[0]];

/**
 * Reads a stored text. One that is damaged, or has another form than this release expects, counts as missing: otherwise
 * a single value could keep the app from opening at each start.
 */
export function readStored(key: string, text: string): unknown {
  const value = parseJson(text);
  const example = exampleOf(key);
  const result = example === undefined || value === null ? value : convertTo(example, value);
  if (result === undefined && value !== '') Logger.warn(`The stored value of ${key} can't be read`);
  return result ?? null;
}
