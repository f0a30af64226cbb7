import { AlertHelper } from '@/components/notice/AlertHelper';
import type { RequestCallback } from './request';
import { visitNow } from './visit';

/**
 * A request's callback that shows failures to the shopper who asked, not to the next one. A missing item needs no
 * message where the list is read again.
 */
export function noticeOfFailure(readAgain?: () => void): RequestCallback {
  const isOver = visitNow();
  return ({ status, message, isMissing }) => {
    if (isOver()) return;
    if (!status && !(isMissing && readAgain)) AlertHelper.error({ message });
    readAgain?.();
  };
}
