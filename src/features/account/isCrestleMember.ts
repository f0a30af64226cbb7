import { DateUtil } from '@/utils/DateUtil';

/** True until the paid membership ends. Its last day counts. */
export const isCrestleMember = (endDate = ''): boolean => endDate >= DateUtil.currentDate('YYYY-MM-DD');
