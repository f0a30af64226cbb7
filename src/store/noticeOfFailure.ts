import { AlertHelper } from '@/components/notice/AlertHelper';
import type { RequestCallback } from './request';
import { visitNow } from './visit';

/** A request's callback: its failure is told to who has asked, not to who has signed in since. */
export function noticeOfFailure(next?: () => void): RequestCallback {
  const isOver = visitNow();
  return ({ status, message }) => {
    if (isOver()) return;
    if (!status) AlertHelper.error({ message });
    next?.();
  };
}
