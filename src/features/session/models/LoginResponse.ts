import { model, number, text, texts } from '@/models/model';

/** The Broadleaf authorisation server's answer with an access token. */
export class LoginResponse extends model('LoginResponse', {
  access_token: text().required(),
  expires_in: number(),
  customer_id: text().required(),
  customer_segment_ids: texts(),
  user_id: text(),
  user_name: text(),
  email_address: text(),
  full_name: text(),
  tenant_id: text(),
  /** "true" or "false" */
  isSocialLogin: text('false'),
  oauth2Provider: text(),
}) {
  get signInType(): string {
    return this.isSocialLogin === 'true' ? this.oauth2Provider : 'email';
  }
}
