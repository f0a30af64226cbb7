import type { Expected } from '@/api/ApiClient';
import { CommerceClient } from '@/api/CommerceClient';
import type { BasePathParams } from '@/api/CommonService';
import { callNames } from '@/api/callNames';

export type Fields = Record<string, unknown>;

export interface UserRequest {
  /** The shopper, and the item that a call is about. */
  pathParams: BasePathParams & { userId?: string; id?: string; addressId?: string; orderNumber?: string };
  /** Query fields. */
  params?: Fields;
  /** The body. */
  data?: Fields;
}

type Name = keyof typeof callNames.users;
type Path = (request: UserRequest['pathParams']) => string;

/** Path of one shopper: "users/current" and more. */
export const userPath =
  (tail = '', version: 'v2' | 'v3' = 'v2'): Path =>
  ({ siteId, language, userId, ...items }) =>
    `${version}/${siteId}/${language}/users/${userId}${tail.replace(/\{(\w+)\}/g, (_, name) =>
      encodeURIComponent(items[name as keyof typeof items] ?? ''),
    )}`;

/** Path for all shoppers of a site. */
export const sitePath =
  (tail: string): Path =>
  ({ siteId, language }) =>
    `v2/${siteId}/${language}${tail}`;

/** A call of the users API. The fields become a form or JSON, as the path wants. */
export const createUserCall =
  (method: 'get' | 'post' | 'put' | 'patch' | 'delete', name: Name, path: Path, expects?: Expected) =>
  <Answer = Fields>(
    { pathParams, params, data }: UserRequest,
    headers?: Record<string, string>,
  ): Promise<Answer> =>
    CommerceClient.request<Answer>(
      { method, url: path(pathParams), params, data },
      {
        apiName: callNames.users[name],
        headers,
        expects,
        // The other methods are idempotent: their path names what they set or delete.
        isRepeatable: !['get', 'post'].includes(method),
      },
    );

/** Makes calls that send their fields as the body. */
export const createPostCall = (name: Name, path: Path, expects?: Expected) => {
  const post = createUserCall('post', name, path, expects);
  return <Answer = Fields>({ pathParams, params, data }: UserRequest): Promise<Answer> =>
    post<Answer>({ pathParams, data: { ...params, ...data } });
};
