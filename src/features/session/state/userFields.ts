import { CommonService, type UserBasePathParams } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { SessionService } from '../services/SessionService';

type Fields = Record<string, unknown>;

const appFields = () => ({ appId: ConfigHelper.getAppId() });

export const baseFields = () => ({ ...appFields(), fields: 'DEFAULT' });

/** The shopper's path, and an item's id in it. */
export const shopperIds = async <Items extends object>(
  items?: Items,
): Promise<UserBasePathParams & Items> => ({
  ...(await CommonService.getUserBasePathParams()),
  ...(items as Items),
});

/** Some calls of the Hybris back end want the token in their fields too. */
export const tokenFields = async (fields: Fields = {}): Promise<Fields> => ({
  ...appFields(),
  accessToken: await SessionService.getAccessToken(),
  ...fields,
});
