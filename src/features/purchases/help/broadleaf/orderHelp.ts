import type { RequestOptions } from '@/api/ApiClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCustomerClient } from '@/api/broadleaf/clients';
import { ConfigHelper } from '@/config/ConfigHelper';

export interface HelpQuestion {
  id: string;
  question: string;
}

export interface HelpTopic {
  id: string;
  name: string;
  questions?: HelpQuestion[];
}

export interface HelpAnswer {
  answer: string;
  /** The step that solves it at once: "CANCEL", "ORDER" or "CHAT". */
  action?: string;
}

const getHelp = <Answer>(path: string, params?: object, options?: RequestOptions): Promise<Answer> =>
  BLCustomerClient.request<Answer>(
    {
      method: 'get',
      url: `api/order-operations/help/${path}`,
      params: { ...params, lang: ConfigHelper.getLanguage() },
      headers: blHeaders.context(),
    },
    options,
  );

/** Help topics about orders. */
export const orderHelp = {
  getHelpTopics: (status: string) => getHelp<HelpTopic[]>('topics', { status }, { expects: 'list' }),
  /** The path is "order/parcel/question", where the parcel may be empty. */
  getHelpAnswer: (path: string) => getHelp<HelpAnswer | undefined>(`answers/${path}`),
};
