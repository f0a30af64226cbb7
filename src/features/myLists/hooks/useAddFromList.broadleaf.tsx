/*
 * Takes a listed product from a press to the basket. `add` loads the variants first: if they leave
 * nothing to choose, the article goes straight to the basket, otherwise the press is kept in
 * `pendingAdd` and the sheet opens. The sheet's button then joins the kept product with the piece
 * chosen by now and goes through the same `addChoice`. Both ways run inside `runBusy`, which marks
 * the product as busy and turns what is thrown into a message and a report.
 */
import { useRef, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { reportFailedAdd } from '@/features/analytics/performance/reportFailedAdd';
import { buildArticleToAdd } from '@/features/cart/broadleaf/buildArticleToAdd';
import { loadChoice, needsNoChoice } from '@/features/product/broadleaf/variants/loadChoice';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { PieceSheet } from '@/features/productDetails/broadleaf/PieceSheet';
import { createPageChoice } from '@/features/productDetails/broadleaf/pageChoice';
import { usePieceSheet } from '@/features/productDetails/broadleaf/usePieceSheet';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { addFromList } from '../addFromList';
import type { ListedChoice } from '../components/ListedRow';

interface PendingAdd {
  product: SearchProduct;
  city: ListedChoice['city'];
}

const IN_LIST = { page: 'Favourite', source: 'MyList' };

/** Adds listed products to the basket, after asking for colour and size. `source` names the place in reports of failures. */
export function useAddFromList(onAdded: (product: SearchProduct) => void, source?: string) {
  const [busy, setBusy] = useState('');
  const sheet = usePieceSheet();
  const pendingAdd = useRef<PendingAdd>(undefined);
  const [ignoreEarlier] = useState(lateResponseGuard);

  async function addChoice(itemToAdd: PendingAdd, choice: VariantChoice): Promise<void> {
    const { product, city } = itemToAdd;
    // Without an article, or when `addFromList` gives a falsy answer, the sheet stays open and
    // `onAdded` is not called.
    const article = buildArticleToAdd(choice, { warehouseCode: city.warehouse, ...IN_LIST });
    if (!article || !(await addFromList(article, city, source))) return;
    // By now the sheet may be open for another product.
    if (pendingAdd.current === itemToAdd) sheet.close();
    onAdded(product);
  }

  async function runBusy(product: SearchProduct, run: () => Promise<void>): Promise<void> {
    setBusy(product.id);
    try {
      await run();
    } catch {
      AlertHelper.error({ message: I18nService.t('discovery:failedToAddToCart') });
      reportFailedAdd(source);
    }
    // If B is pressed while A is loading, `busy` holds B when A ends, so A leaves it alone and B
    // stays marked until its own end.
    setBusy((now) => (now === product.id ? '' : now));
  }

  return {
    /** The product that is being added. */
    busy,
    add: (product: SearchProduct, { city }: ListedChoice) =>
      runBusy(product, async () => {
        // Must come before the wait, so that presses count in the order they were made and not in
        // the order of their answers.
        const isCurrent = ignoreEarlier();
        const choice = await loadChoice(product.sku);
        if (!choice) throw new Error('The product is gone');
        if (needsNoChoice(choice)) return addChoice({ product, city }, choice);
        // The sheet shows the product that was pressed last.
        if (!isCurrent()) return undefined;
        // A new object at each opening: `addChoice` compares by identity, so an add begun from an
        // earlier sheet cannot close this one.
        pendingAdd.current = { product, city };
        return sheet.open(createPageChoice(choice, product.isSizeChosen));
      }),
    sheet: (
      <PieceSheet
        state={sheet}
        isBusy={busy !== ''}
        action={I18nService.t('discovery:moveToBasket')}
        onAddPress={() => {
          const [pending, choice] = [pendingAdd.current, sheet.piece?.choice];
          if (pending && choice) runBusy(pending.product, () => addChoice(pending, choice));
        }}
      />
    ),
  };
}
