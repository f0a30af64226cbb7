import { useMemo } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { report } from '@/features/analytics/services/report';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { type Listable, listedOf } from '../models/Listed';
import { ListService } from '../services/ListService';
import type { ListChoice } from '../services/ListServiceTypes';
import { type ListResult, listCore } from '../services/listCore';
import { openList } from '../services/openList';
import { ListPicker } from './ListPicker';
import { nameOfList } from './nameOfList';

interface Props {
  product: Listable;
  isVisible: boolean;
  onClose: () => void;
  /** Page name for reports. */
  page?: string;
}

/** Events for the choice of a list, by page. */
const CHOSEN_ON: Partial<Record<string, { known: string; created: string; left?: string }>> = {
  ProductSearch: {
    known: 'plp_selected_list',
    created: 'plp_submit_new_list',
  },
  ProductDetails: {
    known: 'pdp_selected_list',
    created: 'pdp_selected_list',
    left: 'pdp_selected_list',
  },
};

/** Puts a product into lists, and takes it out of them. */
export function SaveToListSheet({ product, isVisible, onClose, page }: Props) {
  const { t } = useTranslation();
  const listedProduct = useMemo(() => listedOf(product), [product]);

  function reportChoice(kind: 'known' | 'created' | 'left', listName: string): void {
    const eventAction = isHybris && CHOSEN_ON[page ?? '']?.[kind];
    if (eventAction) report('my_list', eventAction, listName);
  }

  /** Tells which list has the product now, with a link to it. */
  async function add(list: ListChoice): Promise<ListResult> {
    reportChoice(list.isNew ? 'created' : 'known', list.listName);
    const result = await listCore.add([listedProduct], list, page);
    const { success, guid } = result;
    if (success) {
      const open = () => {
        onClose();
        openList({ guid, title: list.listName });
      };
      AlertHelper.success({
        message: t('discovery:savedTo', { list: nameOfList(list.listName) }),
        action: guid ? { title: t('discovery:seeList'), onPress: open } : undefined,
      });
    }
    return result;
  }

  return (
    <ListPicker
      key={listedProduct.code}
      isVisible={isVisible}
      onClose={onClose}
      title={t('discovery:mywishListTitle')}
      text={t('discovery:mywishListSubTitle')}
      load={() => ListService.listsFor(listedProduct)}
      onListPress={({ guid, displayName: listName, isProductInWishList }) => {
        if (!isProductInWishList) return add({ guid, listName });
        reportChoice('left', listName);
        return listCore.remove(listedProduct, guid, page);
      }}
      onCreate={(listName) => add({ listName, isNew: true })}
    />
  );
}
