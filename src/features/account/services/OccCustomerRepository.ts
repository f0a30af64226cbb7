import type { BasePathParams } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { HybrisClient } from '@/api/HybrisClient';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Subscription } from '../models/Subscription';

type Fields = Record<string, unknown>;

interface CustomerRequest {
  pathParams: BasePathParams;
  params: { appId: string };
  data?: Fields;
}

const { getSubscriptions, updateSubscriptions } = HybrisApiNames.customer;

const subscriptions = ({ siteId, language }: BasePathParams): string =>
  `v2/${siteId}/${language}/customer/subscriptions`;

/** A customer's choices at the Hybris back end, for both roots. */
export const OccCustomerRepository = {
  async getSubscriptions({ pathParams, params }: CustomerRequest): Promise<Subscription> {
    const answer = await HybrisClient.instance.get(subscriptions(pathParams), params, {
      apiName: getSubscriptions,
    });
    return ObjectMapper.deserialize(Subscription, answer);
  },
  updateSubscriptions: ({ pathParams, params, data }: CustomerRequest) =>
    HybrisClient.instance.post<{ subscriptionResult?: boolean }>(subscriptions(pathParams), data, params, {
      apiName: updateSubscriptions,
    }),
};
