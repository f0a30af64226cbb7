import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OccCustomerRepository as repository } from '@/features/account/services/OccCustomerRepository';

const params = () => ({ appId: ConfigHelper.getAppId() });

/** What shoppers can write about, which both roots have from the same back end. */
export const customerCare = {
  getFeedback: async () =>
    repository.getFeedback({ pathParams: CommonService.getBasePathParams(), params: params() }),
};
