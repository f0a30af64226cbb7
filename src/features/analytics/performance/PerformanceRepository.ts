import { PerformanceAPIClient } from './PerformanceAPIClient';

const post = (record: object): Promise<unknown> => PerformanceAPIClient.instance.post('', record);

export const PerformanceRepository = {
  logAPIPerformance: post,
  logAPIError: post,
};
