import { ConfigHelper } from '@/config/ConfigHelper';
import { SessionService } from '../services/SessionService';

type Fields = Record<string, unknown>;

export const baseFields = () => ({ appId: ConfigHelper.getAppId(), fields: 'DEFAULT' });

/** Some calls of the Hybris back end want the token in their fields too. */
export const tokenFields = async (fields: Fields = {}): Promise<Fields> => ({
  appId: ConfigHelper.getAppId(),
  accessToken: await SessionService.getAccessToken(),
  ...fields,
});
