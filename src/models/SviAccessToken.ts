import { model, text } from './model';

/** A bearer token for the store-stock service; it goes into that service's requests and nowhere else. */
export class SviAccessToken extends model('SviAccessToken', {
  accessToken: text(),
  expirationTime: text(),
}) {}
