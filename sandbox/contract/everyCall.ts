/** What holds for all calls. docs/services.md says it once, above the chapters. */

export const everyAnswer = {
  title: 'Every answer',
  text: `- **Fields:** there may be more than those named here, and any that doesn’t apply may be missing.
- **Numbers** may be texts, and texts of digits numbers. Only settings and Monetate’s answers have fixed types. Broadleaf’s products, baskets and orders may have flags as texts, \`"true"\` and \`"false"\`.
- **Dates** may be milliseconds or texts such as "2025-12-31", "2025-12-31T18:30:00Z", "31/12/2025" and "31 Dec 2025".
- **Lists:** an answer that is a list may also be a record with that list, under any name.
- **Further pages of a list:** the app asks for the page after the one that the answer names, until it has as many entries as the answer’s total, or a page brings nothing new.
- **Missing things** have status 404, or a refusal with the type UnknownIdentifierError, UnknownResourceError or NotFoundError, or with a code such as CARD_NOT_FOUND.
- **Changes:** an error status refuses one. So does an answer with \`success\`, \`subscriptionResult\` or \`status\` false, with a \`status\` such as FAILED or 409, or with an \`error\`, \`errors\` or \`errorCode\`. Shoppers read its \`message\`, or the text for its code. Every other answer with a 2xx status means that the change was made, also an empty one. Only orders, payments, tokens and new carts need what their calls list.
- **Later reads:** a record or list may show a change only after a while. Until then, the app adds what this phone has changed. Chapters with such records ask how long that may take.`,
};

export const everyHybrisCall = {
  title: 'Every Hybris call',
  text: `- **Path:** most begin with \`/varnelshopscommercews/v2/{site}/{language}\`. One that begins with \`/v3\` has that in place of \`/v2\`. \`{site}\` is the shop ("zentoae"), \`{language}\` "en" or "ar", \`{userId}\` "current" for a member and **"anonymous"** for a guest.
- **Some bold paths were agreed in part.** These pieces are certain, only where they stand isn’t: \`/loginFacebook\`, \`/forgottenpasswordtokens\`, \`/carts\`, \`/entries\`, \`/removeentries\`, \`/addProductsToCart\`, \`/buynow-add\`, \`/vouchers\`, \`/postBillingSavedCard\`, \`/selectWallet\`, \`/regions\`, \`/areas\` and \`/cmsPage\`.
- **Methods:** not all were agreed. Without one, we took GET to read, PUT to change, DELETE to remove, and POST for all else.
- **Query:** \`appId\` (**"ANDROID"** or **"IPHONE"**; some forms have it in the body) and mostly \`fields\`, the detail of the answer: "BASIC", "DEFAULT" or "FULL".
- **Headers:** the token is in \`access_token\`, without "Bearer". \`X-Request-ID\` is new for each call, \`X-Trace-ID\` repeats the \`x-trace-id\` of an earlier answer.
- **Headers with names of our own:** **X_Qrt_Oattr_Ver**, **X_Qrt_Oattr_Code** and **X_Qrt_Oattr_Type** (the app’s version, its script bundle and the phone’s system, named as for the performance log), **X-Device-ID**, **X-QRT-Api** (the setting \`apiIdentifierKey\`), **X-QRT-Node** (the shop), **X-Installed-Store** (Android: the app's store), **X-User-Segment** (with a promo code), **X-Base-Image-Rendering** (with a product's details).
- **In the Broadleaf root** the same calls go through its host, and have only **Authorization** ("Bearer …") and \`X-Trace-ID\`.
- **Errors** have a status from 400, and the body \`{ "errors": [{ "type", "message", "reason", "subject" }] }\`. Shoppers read the text that \`src/config/presets/errorMessages/en.ts\` has for \`message\`, else \`message\` itself. The first \`type\` decides what the app does:

| \`type\` | What follows |
|---|---|
| any or none with status 401; InvalidTokenError, AccessDeniedError, ForbiddenError, UnauthorizedError or InvalidGrantError with status 403 | The app renews the token and repeats the call. |
| CartError with status 400 and the \`reason\` "notFound" | It opens a new basket. |
| **InvalidTerritoryError** | The host app switches to the Broadleaf root. |
| CommerceCartModificationError, InsufficientStockError | The basket says what it can't take, or how many pieces are allowed. |
| DuplicateUidError, PasswordMismatchError, InvalidGrantError at the sign-in | The form names the wrong field. |`,
};

export const everyBroadleafCall = {
  title: 'Every Broadleaf call',
  text: `- **Path:** \`{cart}\` and \`{id}\` are the ids of the cart and the customer.
- **Query:** calls below \`/api/customer\` have **clientId**, the setting \`broadleafClientId\` ("zentokw-app").
- **Headers:** **Authorization** ("Bearer …") and \`X-Trace-ID\`, which repeats the one of an earlier answer. Some calls have more; those that hold several values are JSON texts:

| Header | Content | Calls |
|---|---|---|
| \`X-Context-Request\` | applicationId ("zento-kw"), tenantId, customerContextId: the settings of these names | below \`/api/customer\` and \`/api/credit-account\`; orders, stores, a product’s points and reviews (only tenantId), start of the checkout, \`guest-token\`, collection points, delivery promise |
| \`X-Price-Context\` | locale ("en-KW"), currency ("KWD") | carts, checkout, products, stock, orders |
| \`X-Cart-Version\` | the version that the app knows; for \`pricing\` and promo codes 1 more, for a change of the delivery 5 more | the cart, changes of articles, promo codes and the delivery, \`transfer\`, \`pricing\`, \`cash-order\`, \`guest-token\` |
| \`X-Guest-Token\` | the token of a guest's cart | carts of guests, and their orders in cash |
| \`X-QRT-Context-Request\` | deviceId, appVersion, platform, lang | a change of the delivery |
| \`X-SavedPayment-Version\` | the card's version, and 1 more | changes of a saved card |
| \`cache-header\` | **shop and language**, "zentokw-en" | products, their stock and delivery |
| \`Accept-Language\` | the language | partners’ offers, messages about offers |
| \`c-tag\` | "wl_", the applicationId, "_" and the customer's id | lists |

- **Errors** have a status from 400. Shoppers read the text that \`src/config/presets/errorMessages/en.ts\` has for the first code found in \`globalErrors[]\` (\`code\`), \`globalConfigErrors[]\` (\`errorCode\`) or \`title\`. What the app does depends on:

| In the answer | What follows |
|---|---|
| status 401 | The app renews the token and repeats the call. |
| \`type\` GUEST_TOKEN_INVALID, or status 401 or 403 for a guest's cart | It gets a new token for the guest's cart, and repeats the call. |
| **\`type\`** STALE_CART_ERROR, or status 409 or 412 | It reads the cart again, and repeats a change of articles or of the delivery. Prices and orders are not requested again. |
| status 400 and **\`type\` CartError** | It opens a new cart. If a change is refused with a \`reason\` other than notFound, the cart stays. |`,
};
