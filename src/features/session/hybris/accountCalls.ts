/*
 * Turns account requests into UserRepository calls by adding the site's path parameters and the
 * app's id. Loading a profile also converts the raw answer into a Profile; the other calls return
 * what the repository gives.
 */
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Profile } from '@/features/account/models/Profile';
import { ObjectMapper } from '@/models/ObjectMapper';
import { deleteAccount } from '../services/deleteAccount';
import { UserRepository } from '../services/UserRepository';

const sitePathParams = CommonService.getBasePathParams;
/**
 * A function, so the id is read anew for each request.
 */
const app = () => ({ appId: ConfigHelper.getAppId() });

/** Requests about the account itself. */
export const accountCalls = {
  sitePathParams,
  async getUserProfile(userId: string): Promise<Profile> {
    const pathParams = { ...sitePathParams(), userId };
    const params = { ...app(), fields: 'DEFAULT' };
    return ObjectMapper.deserialize(Profile, await UserRepository.getProfile({ pathParams, params }));
  },
  forgotPassword: (userId: string) =>
    UserRepository.forgotPassword({ pathParams: sitePathParams(), data: { ...app(), userId } }),
  // No user id is sent: the token alone has to tell whose password changes.
  restPassword: (token: string, password: string) =>
    UserRepository.resetPassword({ pathParams: sitePathParams(), params: app(), data: { token, password } }),
  deleteAccount,
};
