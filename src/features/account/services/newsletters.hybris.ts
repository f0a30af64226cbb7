import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Newsletters } from './NewslettersTypes';
import { OccCustomerRepository } from './OccCustomerRepository';

const customer = () => ({
  pathParams: CommonService.getBasePathParams(),
  params: { appId: ConfigHelper.getAppId() },
});

/** The group's shops keep one list for each shopper. */
export const newsletters: Newsletters = {
  load: () => OccCustomerRepository.getSubscriptions(customer()),
  save(communications) {
    const { pathParams, params } = customer();
    const data = { communications, language: pathParams.language };
    return OccCustomerRepository.updateSubscriptions({ pathParams, params, data });
  },
};
