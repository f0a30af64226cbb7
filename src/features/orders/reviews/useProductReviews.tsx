import { useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import {
  type BoughtProduct,
  type Judgement,
  PurchaseReviewSheet,
} from '@/components/product/PurchaseReviewSheet';
import { isSameProduct, reviewsOnce } from '@/features/account/services/reviewsOnce';
import type { CartLine } from '@/features/cart/models/CartLine';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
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
  return [...products.values()];
}

/** The button and sheet for reviewing an order's products. */
export function useProductReviews() {
  const { t } = useTranslation();
  const [begin] = useState(latestOnly);
  const [asked, setAsked] = useState<{
    order: string;
    products: BoughtProduct[];
    send: ReturnType<typeof reviewsOnce>;
  }>();
  const [isOpen, setOpen] = useState(false);

  async function open(order: string, products: readonly BoughtProduct[]): Promise<void> {
    const isCurrent = begin();
    const before = await ReviewService.before(order).catch((error) => {
      Logger.warn('Loading earlier reviews failed', error);
      return [];
    });
    if (!isCurrent()) return;
    setAsked((last) => ({
      order,
      // It remembers the reviews that were sent before the sheet was closed.
      send:
        last?.order === order
          ? last.send
          : reviewsOnce((judgements) => ReviewService.save(order, judgements)),
      products: products.map((product) => ({
        ...product,
        rating: before.find(({ code }) => isSameProduct(product.code, code))?.rating,
      })),
    }));
    setOpen(true);
  }

  async function submit(judgements: Judgement[], send: ReturnType<typeof reviewsOnce>) {
    const left = await send(judgements);
    if (left.length === 0) {
      AlertHelper.success({ message: t('myAccount:reviewsSaved') });
      await LocalStorage.set(LocalStorageKeys.REVIEW_MODAL_SHOWN, 'true');
    }
    return left;
  }

  const sheet = asked && (
    <PurchaseReviewSheet
      key={asked.order}
      products={asked.products}
      isVisible={isOpen}
      onClose={() => setOpen(false)}
      onSubmit={(judgements) => submit(judgements, asked.send)}
    />
  );
  return { open, sheet };
}
