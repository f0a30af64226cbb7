import { useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import {
  type BoughtProduct,
  type Judgement,
  PurchaseReviewSheet,
} from '@/components/product/PurchaseReviewSheet';
import { isReviewOf, reviewsOnce } from '@/features/account/services/reviewsOnce';
import type { CartLine } from '@/features/cart/models/CartLine';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { ReviewService } from './ReviewService';

const codeOf = ({ product, productId, sku }: CartLine): string =>
  (isHybris ? '' : productId || sku) || product?.baseProduct || product?.code || '';

/** Several sizes of one product are rated once. */
export function productsOf(entries: readonly CartLine[]): BoughtProduct[] {
  const products = new Map(
    entries.map((entry) => [
      codeOf(entry),
      { code: codeOf(entry), name: entry.productName, picture: entry.thumbnailImage },
    ]),
  );
  // The shop may have deleted an article.
  return [...products.values()].filter(({ code }) => code !== '');
}

/** The button and sheet for reviewing an order's products. */
export function useReviewSheet() {
  const { t } = useTranslation();
  const [ignoreEarlier] = useState(lateResponseGuard);
  const [sheetData, setSheetData] = useState<{
    order: string;
    products: BoughtProduct[];
    send: ReturnType<typeof reviewsOnce>;
  }>();
  const [isOpen, setOpen] = useState(false);

  async function open(order: string, products: readonly BoughtProduct[]): Promise<void> {
    const isCurrent = ignoreEarlier();
    const earlierReviews = await ReviewService.getReviews(order).catch((error) => {
      Logger.warn('Loading earlier reviews failed', error);
      return [];
    });
    if (!isCurrent()) return;
    setSheetData((last) => ({
      order,
      // It remembers the reviews that were sent before the sheet was closed.
      send:
        last?.order === order
          ? last.send
          : reviewsOnce((judgements) => ReviewService.save(order, judgements)),
      products: products.map((product) => ({
        ...product,
        rating: earlierReviews.find(({ code }) => isReviewOf(product.code, code))?.rating,
      })),
    }));
    setOpen(true);
  }

  async function submit(judgements: Judgement[], send: ReturnType<typeof reviewsOnce>) {
    const unsavedCodes = await send(judgements);
    if (unsavedCodes.length === 0) {
      AlertHelper.success({ message: t('myAccount:reviewsSaved') });
      await LocalStorage.set(LocalStorageKeys.REVIEW_MODAL_SHOWN, 'true');
    }
    return unsavedCodes;
  }

  const sheet = sheetData && (
    <PurchaseReviewSheet
      key={sheetData.order}
      products={sheetData.products}
      isVisible={isOpen}
      onClose={() => setOpen(false)}
      onSubmit={(judgements) => submit(judgements, sheetData.send)}
    />
  );
  return { open, sheet };
}
