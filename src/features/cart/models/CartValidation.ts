import { flag, list, model, one, readModel, text, values } from '@/models/model';

class GlobalError extends model('GlobalError', {
  statusCode: text(),
  /** The articles that it is about. */
  params: values(),
}) {}

/** An error of a single line. */
class CartEntryErrors extends model('CartEntryErrors', {
  value: one(() => CartEntryErrorsValue),
}) {}

class CartEntryErrorsValue extends model('CartEntryErrorsValue', { addedProductCode: text() }) {}

/** How a payment stands, with the page on which it goes on. */
class AuthorizationResult extends model('AuthorizationResult', {
  paymentStatus: text(),
  encodedHtml: text(),
  isRedirectURL: flag(),
  redirectURL: text(),
}) {}

/** The commerce back end's objections to a cart, inside an answer that is no failure. */
export class CartValidation extends model('CartValidation', {
  globalErrors: list(() => GlobalError),
  cartEntryErrors: list(() => CartEntryErrors),
  authorizationResult: one(() => AuthorizationResult),
}) {}

export const validationIn = (answer: unknown): CartValidation =>
  readModel(CartValidation, (answer as { cartValidationResponse?: unknown }).cartValidationResponse ?? {});
