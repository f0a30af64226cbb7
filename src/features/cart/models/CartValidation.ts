import { flag, list, model, one, readModel, text, texts } from '@/models/model';

class GlobalError extends model('GlobalError', {
  statusCode: text(),
  /** The articles that it is about. */
  params: texts(),
}) {}

/** An error of a single line. */
class CartEntryErrors extends model('CartEntryErrors', {
  value: one(() => CartEntryErrorsValue),
}) {}

class CartEntryErrorsValue extends model('CartEntryErrorsValue', { addedProductCode: text() }) {}

/** State of a payment, and its next page. */
class AuthorizationResult extends model('AuthorizationResult', {
  paymentStatus: text(),
  encodedHtml: text(),
  isRedirectURL: flag(),
  redirectURL: text(),
}) {}

/** The commerce back end's errors about a cart, inside an answer with a success status. */
export class CartValidation extends model('CartValidation', {
  globalErrors: list(() => GlobalError),
  cartEntryErrors: list(() => CartEntryErrors),
  authorizationResult: one(() => AuthorizationResult),
}) {}

export const readValidation = (answer: unknown): CartValidation =>
  readModel(CartValidation, (answer as { cartValidationResponse?: unknown }).cartValidationResponse ?? {});
