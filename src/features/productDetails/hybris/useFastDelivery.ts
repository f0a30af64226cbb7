import { useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { areaStorage } from '@/features/address/services/areaStorage';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { FfsAnswer, FfsLine } from '@/features/product/models/FfsLine';
import { FfsActions } from '@/features/product/state/FfsActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { ProductDetail } from '@/models/ProductDetail';

/** By code of the article. */
export type FastArticles = ReadonlyMap<string, FfsLine>;

const nothing: FastArticles = new Map();

/** The colours with their sizes; a product without sizes is asked for by its colours. */
const linesOf = ({ productCode, code, variants }: ProductDetail) =>
  variants.some((colour) => colour.variants.length > 0)
    ? variants.map((colour) => ({ refId: colour.code, products: colour.variants.map((size) => size.code) }))
    : [
        {
          refId: productCode,
          products: variants.length > 1 ? variants.map((colour) => colour.code) : [code],
        },
      ];

/** The articles on the page that a store near the shopper sends at once. */
export function useFastDelivery(product: ProductDetail | undefined): FastArticles {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [articles, setArticles] = useState(nothing);
  const latest = useLatest(product);
  const area = useSelector(AreaSelectionSelector.getAreaCode);
  const code = product?.isPDPDataFetchComplete && !product.conceptDelivery ? product.code : '';

  // biome-ignore lint/correctness/useExhaustiveDependencies: another area has another store
  useEffect(() => {
    let isCurrent = true;
    const ask = async (): Promise<void> => {
      const { code: areaCode, storeCode } = (await areaStorage.read()).area;
      const about = latest.current;
      if (!isCurrent || !about) return;
      if (!storeCode) dispatch(FfsActions.resetPDPFFSState());
      if (!storeCode || !areaCode || !ConfigHelper.isFulfillmentModuleEnabled()) return;
      dispatch(
        FfsActions.fetchFFSPdpStoreInventory({
          areaCode,
          lines: linesOf(about),
          callback(answer) {
            const { success, lines = [] } = answer as FfsAnswer;
            if (!isCurrent || !success) return;
            const there = lines.filter(({ availability }) => availability);
            setArticles(new Map(there.map((line) => [line.lineId, line])));
            if (lines[0] && !UserSelector.isUserLoggedIn(store.getState()))
              dispatch(FfsActions.ffsPdpDeliveryPromise({ areaCode, productCode: lines[0].lineId }));
          },
        }),
      );
    };
    setArticles(nothing);
    if (code) ask();
    return () => {
      isCurrent = false;
    };
  }, [code, area, dispatch, latest, store]);

  return articles;
}
