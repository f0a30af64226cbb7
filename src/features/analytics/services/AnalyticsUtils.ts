import { pageNow } from './pageNow';

const last = { department: '', promotionId: '', startPoint: '' };

/** Remembers what led the shopper to the current page, for the events that follow. */
export const AnalyticsUtils = {
  /** Stores the open department. The promotion of another one no longer counts. */
  setSelectedDepartment(name: string): void {
    if (name !== last.department) last.promotionId = '';
    last.department = name;
  },
  getSelectedDepartment: (): string => last.department,
  setPromotionId(id: string): void {
    last.promotionId = id;
  },
  getPromotionId: (): string => last.promotionId,
  getPageName: pageNow,
  /** Notes the page from which the shopper went to sign in or sign up. */
  setStartPoint(name: string): void {
    last.startPoint = name;
  },
  getStartPoint: (): string => last.startPoint,
};
