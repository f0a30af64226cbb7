import { ConfigHelper } from '@/config/ConfigHelper';
import { BuildConfig } from '@/platform/BuildConfig';
import { capitalizeFirstLetter } from '@/utils/capitals';
import { Logger } from '@/utils/Logger';
import { GrantTypes, HEADER_TYPE_VALUE } from '../ApiConstants';
import { CommerceClient } from '../CommerceClient';
import { AUTHORIZATION_HEADER, CONTENT_TYPE_HEADER } from '../HeaderConstants';

interface AnonymousToken {
  access_token: string;
  token_type: string;
  /** Seconds. */
  expires_in: number;
  scope: string;
}

/** Tokens for visitors without an account; undefined after a failure. */
export const AuthenticationRepository = {
  async generateGuestUserAccessToken(): Promise<AnonymousToken | undefined> {
    const { ANONYMOUS_CLIENT_ID: id, ANONYMOUS_CLIENT_SECRET: secret } = BuildConfig;
    try {
      const token = await CommerceClient.request<Partial<AnonymousToken>>({
        url: ConfigHelper.getBasicAuthURL(),
        method: 'post',
        headers: {
          [CONTENT_TYPE_HEADER]: HEADER_TYPE_VALUE.fromURL,
          [AUTHORIZATION_HEADER]: `Basic ${btoa(`${id}:${secret}`)}`,
        },
        params: { grant_type: GrantTypes.clientCredentials },
      });
      return {
        access_token: token.access_token ?? '',
        token_type: capitalizeFirstLetter(token.token_type),
        expires_in: token.expires_in ?? 0,
        scope: token.scope ?? '',
      };
    } catch (error) {
      Logger.info('GenerateAnonymousAccessToken api failure', error);
      return undefined;
    }
  },
};
