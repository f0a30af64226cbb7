const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
const escapeHtml = (value: unknown): string =>
  String(value ?? '').replace(/[&<>"']/g, (character) => ENTITIES[character]);

type Field = readonly [name: string, value: unknown];

/** A page that submits its form once loaded, so that the card goes straight from the phone to its gateway. */
const buildSelfSubmittingPage = (action: string, fields: readonly Field[], head = '', form = ''): string =>
  [
    '<!doctype html><html><head>',
    '<meta http-equiv="Pragma" content="no-cache"><meta http-equiv="Expires" content="-1">',
    head,
    `</head><body><form id="nonseamless" name="redirect" method="post"${form} action="${escapeHtml(action)}">`,
    ...fields.map(
      ([name, value]) => `<input type="hidden" id="${name}" name="${name}" value="${escapeHtml(value)}">`,
    ),
    '</form><script>document.redirect.submit();</script></body></html>',
  ].join('');

/** The commerce back end's data for one card, with the shopper's input. */
export interface RedirectForm {
  redirect: string;
  customerCardType: string;
  customerNameOnCard: string;
  customerCardName: string;
  customerCardNo: string;
  customerCardExpiry: string;
  customerPhoneNo: string;
  customerEmail: string;
  customerId: string;
  acceptUrl: string;
  shaSign: string;
  merchantParam1: string;
  merchantParam2: string;
  merchantParam3: string;
  merchantParam4?: string;
}

/** The gateway reads the fields by name, and signs them in this order. */
export const buildHybrisCardPage = (form: RedirectForm): string =>
  buildSelfSubmittingPage(form.redirect, [
    ['customer_card_type', form.customerCardType],
    ['merchant_param3', form.merchantParam3],
    ['response_type', 'JSON'],
    ['customer_name_on_card', form.customerNameOnCard],
    ['accept_url', form.acceptUrl],
    ['customer_card_name', form.customerCardName],
    ['customer_phone_no', form.customerPhoneNo],
    ['customer_email', form.customerEmail],
    ['merchant_param2', form.merchantParam2],
    ['customer_card_no', form.customerCardNo],
    ['sha_sign', form.shaSign],
    ['customer_issuer_bank', 'NA'],
    ['merchant_param1', form.merchantParam1],
    ['customer_card_expiry', form.customerCardExpiry],
    ['customer_id', form.customerId],
    ...(form.merchantParam4 ? [['merchant_param4', form.merchantParam4] as const] : []),
  ]);

/** Fields of the page that creates a card's token, in the gateway's order. */
const TOKEN_FIELDS = [
  'card_holder_name',
  'card_number',
  'expiry_date',
  'card_security_code',
  'language',
  'return_url',
  'service_command',
  'signature',
  'access_code',
  'merchant_extra1',
  'merchant_extra2',
  'merchant_extra3',
  'merchant_extra4',
  'merchant_identifier',
  'merchant_reference',
] as const;

type TokenForm = Partial<Record<(typeof TOKEN_FIELDS)[number], string>>;

export const buildBroadleafCardPage = (form: TokenForm, actionUrl: string): string =>
  buildSelfSubmittingPage(
    actionUrl,
    TOKEN_FIELDS.filter((name) => form[name] !== undefined).map((name) => [name, form[name]]),
    '<meta http-equiv="Content-Type" content="application/json;charset=UTF-8">' +
      '<meta http-equiv="Upgrade-Insecure-Requests" content="1">',
    ' accept-charset="utf-8"',
  );
