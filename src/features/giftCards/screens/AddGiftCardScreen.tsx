import { useSelector } from 'react-redux';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useParams } from '@/navigation/useAppNavigation';
import { GiftCardForm } from '../components/GiftCardForm';
import { GiftCardShop } from '../components/GiftCardShop';
import type { EntryNumber } from '../models/GiftCardCart';
import { GiftCardSelector } from '../state/GiftCardSelector';

export interface AddGiftCardParams {
  /** Number of the card to change; without it a card is added. */
  cartEntryNumber: EntryNumber;
}

/** Adds a card to the purchase, or changes one. */
export function AddGiftCardScreen() {
  const { t } = useTranslation();
  const { cartEntryNumber } = useParams<'giftCardAdd'>();
  const product = useSelector(GiftCardSelector.giftCardProduct);
  const entries = useSelector(GiftCardSelector.giftCardList);
  const cart = useSelector(GiftCardSelector.giftCardCart);
  const entry = entries?.find((one) => one.cartEntryNumber === cartEntryNumber);
  return (
    <ToolbarPage title={t(entry ? 'giftCard:editGiftCard' : 'giftCard:addGiftCard')} isGrey>
      {product ? (
        <GiftCardForm
          // Another cart has the same numbers for other cards.
          key={entry && cart?.cartId}
          product={product}
          entry={entry}
        />
      ) : (
        <GiftCardShop />
      )}
    </ToolbarPage>
  );
}
