const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
export const escapeHtml = (value: unknown): string =>
  String(value ?? '').replace(/[&<>"']/g, (character) => ENTITIES[character]);

export type Field = readonly [name: string, value: unknown];

/** A page that submits its form once loaded, so that the card goes straight from the phone to its gateway. */
export const buildSelfSubmittingPage = (
  action: string,
  fields: readonly Field[],
  head = '',
  form = '',
): string =>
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
