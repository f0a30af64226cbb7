import type { UnknownAction } from '@reduxjs/toolkit';
import { UserActions } from '@/features/session/state/UserActions';
import { readModel } from '@/models/model';
import { successOf } from '@/store/answerTo';
import type { RequestCallback } from '@/store/request';
import { Receipt } from './Receipt';
import type { ReceiptService } from './ReceiptServiceTypes';

/** Reads the answer to a request about the shopper's receipts. */
export const receiptAnswer = async <Answer>(
  action: (onCallback: RequestCallback) => UnknownAction,
): Promise<Answer> => (await successOf(action)).found as Answer;

interface Page {
  orderHistoryDataList?: object[];
  totalOrderCount?: number;
}

export const receiptPage: ReceiptService['page'] = async (currentPage, brand) => {
  const { orderHistoryDataList = [], totalOrderCount = 0 } = await receiptAnswer<Page>((onCallback) =>
    UserActions.fetchOfflineOrders({ currentPage, ...(brand && { brand }), onCallback }),
  );
  return {
    items: orderHistoryDataList.map((json) => readModel(Receipt, json)),
    totalHits: totalOrderCount,
  };
};
