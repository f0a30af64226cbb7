interface Checked {
  cart?: object;
  cartValidationResponse?: { globalErrors?: { statusCode?: string; params?: string[] }[] };
}

/** What the back end holds against going on with the cart, as the request's caller hears it. */
export function validated(details: Checked) {
  const [problem] = details.cartValidationResponse?.globalErrors ?? [];
  const errorStatusCode = problem?.statusCode ?? '';
  return { status: !errorStatusCode, message: errorStatusCode || 'success', errorStatusCode };
}
