import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { report } from '@/features/analytics/services/report';
import { useTranslation } from '@/i18n/useTranslation';
import { signInFirst } from '@/navigation/signInFirst';
import { isHybris } from '@/root';
import { shopperNow } from '@/store/shopperNow';
import { type Listable, listedOf } from '../models/Listed';
import { FavouriteSelector } from '../state/FavouriteSelector';
import { RoundButton } from './RoundButton';
import { SaveToListSheet } from './SaveToListSheet';

interface Props {
  product: Listable;
  /** Page name for reports. */
  page: string;
  isLarge?: boolean;
  /** Called instead of opening the sheet here, because the button may be gone after the sign-in. */
  onOpen?: () => void;
}

/** Events for presses, by page. */
const PRESSED_ON: Partial<Record<string, string>> = {
  ProductSearch: 'plp_add_to_list_clicked',
  ...(isHybris && { ProductDetails: 'pdp_add_to_list_clicked' }),
};

const PRESSED_IN_RAILS_OF: typeof PRESSED_ON = {
  ProductDetails: 'pdp_you_may_also_like_add_to_list_clicked',
};

/** Opens the named lists, to add the product to them. */
export function ListButton({ product, page, isLarge, onOpen }: Props) {
  const { t } = useTranslation();
  /** Undefined until the first press, so that tiles don't draw closed sheets. */
  const [isOpen, setOpen] = useState<boolean>();
  const listedProduct = useMemo(() => listedOf(product), [product]);
  const isListed = useSelector((state: Parameters<typeof FavouriteSelector.isInAnyList>[0]) =>
    FavouriteSelector.isInAnyList(state, listedProduct),
  );

  async function open(): Promise<void> {
    const eventAction = (onOpen && PRESSED_IN_RAILS_OF[page]) || PRESSED_ON[page];
    if (eventAction) report('my_list', eventAction);
    if (!shopperNow() && (await signInFirst('FAVOURITES')) !== 'signed in') return;
    if (onOpen) onOpen();
    else setOpen(true);
  }

  return (
    <>
      <RoundButton
        icon={isListed ? 'added-to-list' : 'add-to-list'}
        isLarge={isLarge}
        onPress={open}
        aria-label={`${t('discovery:mywishListTitle')}, ${listedProduct.name}`}
        testID="btnSaveToList"
      />
      {isOpen !== undefined && (
        <SaveToListSheet product={product} isVisible={isOpen} onClose={() => setOpen(false)} page={page} />
      )}
    </>
  );
}
