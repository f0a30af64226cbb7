import { DateUtil } from '@/utils/DateUtil';

const DAY = 'YYYY-MM-DD';

/** True until the paid membership ends. Its last day counts. */
export const isCrestleMember = (endDate = ''): boolean =>
  DateUtil.convertDate(endDate, DAY) >= DateUtil.currentDate(DAY);
