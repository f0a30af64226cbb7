import { AlertHelper } from '@/components/notice/AlertHelper';
import { CartService } from '@/features/cart/services/CartService';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { describeReturnReason } from '@/features/shipping/hooks/usePaymentReturnNotice';
import { I18nService } from '@/i18n/I18nService';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { exceedsStock, isSoldOut, listArticleIds, mustBeRemoved } from '../lines/lineFacts';
import { getCurrentLines } from '../selectBasket';

const { t } = I18nService;

export const showStockLimit = (product: string): void =>
  AlertHelper.error({ title: t('checkOut:onlyFewLeft', { product }) });

/** Reads the refused basket again, and names the products that are gone, or that the shopper has to change. */
export async function explainRefusal(code: string, openSoldOutSheet: () => void): Promise<void> {
  const previousLines = getCurrentLines();
  await CartService.tryMergeAndReload({ fields: 'FULL' });
  const refusedArticles = CartSelector.getRefusedArticles(getState());
  const lines = getCurrentLines();
  const removedLines = previousLines.filter(
    (previousLine) =>
      previousLine.articleId in refusedArticles &&
      lines.every((line) => line.articleId !== previousLine.articleId),
  );
  const shortLines = lines.filter((line) => exceedsStock(line) && !isSoldOut(line));
  // Of the short ones, fewer pieces can still be bought.
  const soldOutIds = lines.filter(isSoldOut).flatMap(listArticleIds);
  const soldOutArticles = Object.entries(refusedArticles).filter(([article]) => soldOutIds.includes(article));
  dispatch(CartActions.saveRefusedArticles(Object.fromEntries(soldOutArticles)));

  if (removedLines.length > 0) {
    const message = removedLines.map(({ productName }) => productName).join('\n');
    AlertHelper.error({ title: t('checkOut:unavailableItemRemoved'), message });
  }
  if (lines.some(mustBeRemoved)) openSoldOutSheet();
  else if (shortLines.length > 0) for (const { productName } of shortLines) showStockLimit(productName);
  else if (removedLines.length === 0) AlertHelper.error({ title: describeReturnReason(code) });
}
