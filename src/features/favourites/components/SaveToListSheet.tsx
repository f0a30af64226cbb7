import { useMemo } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { type Listable, listedOf } from '../models/Listed';
import { ListGateway } from '../services/ListGateway';
import { listCore } from '../services/listCore';
import { ListPicker } from './ListPicker';

interface Props {
  product: Listable;
  isVisible: boolean;
  onClose: () => void;
  /** For reports. */
  page?: string;
}

/** Puts a product into lists, and takes it out of them. */
export function SaveToListSheet({ product, isVisible, onClose, page }: Props) {
  const { t } = useTranslation();
  const listed = useMemo(() => listedOf(product), [product]);
  return (
    <ListPicker
      isVisible={isVisible}
      onClose={onClose}
      title={t('discovery:mywishListTitle')}
      text={t('discovery:mywishListSubTitle')}
      load={() => ListGateway.listsFor(listed)}
      onListPress={({ guid, displayName: listName, isProductInWishList }) =>
        isProductInWishList
          ? listCore.remove(listed, guid, page)
          : listCore.add([listed], { guid, listName }, page)
      }
      onCreate={(listName) => listCore.add([listed], { listName, isNew: true }, page)}
    />
  );
}
