import { code, codeOrNumber, factsOf, flagFact, listOf, numberFact, scrubbedText } from '../facts/factTable';

const items = listOf(
  factsOf({
    item_id: code,
    item_name: code,
    item_variant: scrubbedText,
    item_category5: code,
    sku: code,
    price: numberFact,
    quantity: numberFact,
    index: codeOrNumber,
  }),
);

/** Parameters of GA4 events that carry a name of their own. Add a row for a new parameter. */
export const GA4_PARAMETERS = {
  // Products and their lists
  items,
  /** Small products offered at the end of a purchase. */
  basketFillerAddOns: items,
  currentIndex: numberFact,
  discovery_source: code,
  item_list_id: code,
  item_list_name: scrubbedText,
  item_list_type: code,
  item_list_query: code,
  productCode: code,
  eventName: code,
  parameterName: code,
  label: scrubbedText,

  // Listings and the search
  sort_type: code,
  filter_detail: code,
  upfront_filter_name: code,
  visual_nav_position: codeOrNumber,
  visual_nav_name: code,
  search_term: scrubbedText,
  search_type: code,
  widgetname_clicked: scrubbedText,
  page_source: code,

  // Banners and recommended products
  banner_type: code,
  creative_slot: code,
  location_id: code,
  page_name: code,
  promotion_id: code,
  promotion_name: scrubbedText,
  promotion_creative_name: code,
  category_name: scrubbedText,
  item_id: code,
  /** Name that the Broadleaf root uses for presses on products in a picture. */
  Item_id: code,
  item_name: scrubbedText,
  item_location_id: code,
  index: codeOrNumber,
  reco_name: scrubbedText,
  reco_page: code,

  // Stores
  rmsCode: code,
  stockStatus: scrubbedText,
  latitude: numberFact,
  longitude: numberFact,

  // Sharing
  fromScreen: code,
  reason: scrubbedText,
  reasonDetail: scrubbedText,
  url: code,

  // Sign-in and sign-up
  customerTier: code,
  payment_mode: code,
  payment_provider: code,
  promo_voucher: code,
  ovanti_id: code,
  ovanti_tier: code,
  customer_pk: code,
  login_status: code,
  entryfrom_signin: code,
  buttonclick_signin: code,
  signin_method: code,
  entrypoint_signup: code,
  buttonclick_signup: code,
  signup_method: code,
  start_point: code,
  click_text: code,

  // Delivery
  CustomerPK: code,
  /** The same in events about sold-out lines. */
  customerPk: code,
  Login_Status: code,
  delivery_mode: code,
  new_address: code,
  new_address_added: code,
  address_selected: scrubbedText,
  subtotal: numberFact,
  delivery_charges: numberFact,
  total_order_value: numberFact,
  delivery_date: scrubbedText,
  skip_shipping_flag: code,
  data_processing_consent_box: code,
  basket_value: numberFact,
  cart_id: code,
  dline_item_count: numberFact,
  total_value: numberFact,
  upsell_type: code,
  button_clicked: code,
  UserID: code,
  existing_cobrand_customer: flagFact,
  partner_name: code,
  popup_button_click: code,
  user_id: code,
  entry_from: code,
  landing_button_click: code,
  tier_vendor_name: code,
  tier_category: code,
  tier_search: scrubbedText,
  tier_offer_name: code,
  event_category: code,
  event_action: code,
  event_label: scrubbedText,
  IS_type: code,
  page_action: code,

  // Experiments and times
  Variant: code,
  Monetate_experience_label: code,
  perfAction: scrubbedText,
  perfValue: scrubbedText,
  codePushIdentifier: code,

  // Lines of the basket
  Basket_QtyAdjusted: code,
  trigger_source: code,
  button_name: code,
  component_name: code,
  button_type: code,
  oos_product: flagFact,
  moved_from_cart: flagFact,

  // Messages
  /** The channel. */
  source: code,
  /** Address that names the campaign. */
  params: code,
  /** What has become of the membership that a message offered. */
  status: code,

  // Failures of the basket
  error_type: code,
  status_code: codeOrNumber,
  error_code: code,
  message: scrubbedText,
  method_name: code,
  is_logged_in_user: flagFact,
  app_id: code,
  country: code,
  language: code,
  timestamp: code,
};
