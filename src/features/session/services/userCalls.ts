import type { Expected, RequestOptions } from '@/api/ApiClient';
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';

export type Fields = Record<string, unknown>;

export interface UserRequest {
  /** The item that a call is about, where the path names one. */
  id?: string;
  /** Query fields. */
  params?: Fields;
  /** The body. */
  data?: Fields;
}

type Name = keyof typeof callNames.users;
type Path = (id: string) => string | Promise<string>;

/** Path of one shopper: "users/current" and more. */
export const userPath =
  (tail = '', version?: 'v2' | 'v3'): Path =>
  async (id) => {
    const { userId } = await CommonService.getUserBasePathParams();
    return CommonService.sitePath(`users/${userId}${tail.replace('{id}', encodeURIComponent(id))}`, version);
  };

/** Path for all shoppers of a site. */
export const sitePath =
  (tail: string): Path =>
  () =>
    CommonService.sitePath(tail);

/** A call of the users API. The fields become a form or JSON, as the path wants. Of a list, shoppers may have none yet. */
export const createUserCall =
  (
    method: 'get' | 'post' | 'put' | 'patch' | 'delete',
    name: Name,
    path: Path,
    expects?: Expected,
    mayBeNone: RequestOptions['mayBeNone'] = expects === 'list' && 'missing',
  ) =>
  async <Answer = Fields>(
    { id = '', params, data }: UserRequest = {},
    headers?: Record<string, string>,
  ): Promise<Answer> =>
    CommerceClient.request<Answer>(
      { method, url: await path(id), params, data },
      {
        apiName: callNames.users[name],
        headers,
        expects,
        mayBeNone,
        // The other methods are idempotent: their path names what they set or delete.
        isRepeatable: !['get', 'post'].includes(method),
      },
    );

/** Makes calls that send their fields as the body. */
export const createPostCall = (name: Name, path: Path, expects?: Expected) => {
  const post = createUserCall('post', name, path, expects);
  return <Answer = Fields>({ id, params, data }: UserRequest): Promise<Answer> =>
    post<Answer>({ id, data: { ...params, ...data } });
};
