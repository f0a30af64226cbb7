import { useLatest } from '@/components/base/useLatest';
import {
  type GiftCardRecipient,
  useGiftCardRecipientForm,
} from '@/components/form/shopper/GiftCardRecipientForm';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { buildArticleToAdd } from '@/features/cart/broadleaf/buildArticleToAdd';
import { isMembership } from '@/features/cart/models/entrySections';
import { addToBasket } from '@/features/cart/services/addToBasket';
import { CartSelector } from '@/features/cart/state/CartSelector';
import type { Cover } from '@/features/product/broadleaf/covers';
import { isSizeMissing, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { I18nService } from '@/i18n/I18nService';
import { currentScreen } from '@/navigation/mover';
import { getState } from '@/store/getState';
import { type City, saveWarehouse } from '../delivery/useCity';
import { isMembershipCode } from '../facts/isMembershipCode';
import type { Ask } from '../hooks/useChoicePrompt';
import type { SingleAction } from '../hooks/useSingleAction';
import { isGiftCard } from './pageFacts';

/** The page's choice, for each of its ways to buy. */
export interface Purchase {
  choice?: VariantChoice;
  /** Remaining pieces, where they are known. */
  stockLeft?: number;
  /** The warranty or care plan that the shopper has chosen. */
  cover?: Cover;
  singleAction: SingleAction;
  ask: Ask;
}

interface Settings extends Purchase {
  quantity: number;
  /** The city whose warehouse sends a large item. */
  city?: City;
  onAdded: (choice: VariantChoice, cover?: Cover) => void;
}

/** Tells analytics that an article was added on the product page. */
export const ON_PAGE = { page: 'ProductDetails', source: 'PDP' };

/** The text on an e-gift card, in the fields of the cart service. */
const inscriptionOf = ({ fullName, email, note }: GiftCardRecipient) => ({
  itemAttributeChoices: { Full_Name: fullName, Email: email, Note: note },
});

/** A shopper has one membership at most. */
const isMembershipInBasket = ({ productData }: VariantChoice): boolean =>
  isMembershipCode(productData.id) && Boolean(CartSelector.getCart(getState())?.entries.some(isMembership));

/** Adds the chosen article, and asks for missing choices. */
export function useAddToBasket(settings: Settings) {
  const latest = useLatest(settings);
  const askFor = (about: 'size' | 'city') =>
    latest.current.ask({ about, action: 'discovery:addToBasket', repeatPress: onPressBasket });

  async function add(choice: VariantChoice, recipient?: GiftCardRecipient): Promise<void> {
    const { quantity, cover, city, singleAction, onAdded } = latest.current;
    const article = buildArticleToAdd(choice, {
      quantity,
      cover,
      warehouseCode: city?.warehouse,
      ...ON_PAGE,
    });
    if (!article) {
      // The chosen colour and size do not exist together.
      askFor('size');
      return;
    }
    await singleAction.run(async () => {
      const { result, reason } = await addToBasket({
        ...article,
        ...(recipient && inscriptionOf(recipient)),
      });
      if (result !== 'added') {
        AlertHelper.error({ message: reason });
        return;
      }
      if (city) saveWarehouse(city);
      onAdded(choice, cover);
    });
  }

  const recipientForm = useGiftCardRecipientForm((recipient) => {
    const { choice } = latest.current;
    if (choice) return add(choice, recipient);
  });

  function onPressBasket(): void {
    const { choice, city, stockLeft } = latest.current;
    if (!choice) return;
    if (city?.isMissing) askFor('city');
    else if (isSizeMissing(choice)) askFor('size');
    else if (stockLeft === 0) AlertHelper.error({ message: I18nService.t('discovery:outOfStock') });
    else if (isMembershipInBasket(choice)) currentScreen.navigate('basketStack', { screen: 'basket' });
    else if (isGiftCard(latest.current)) recipientForm.handleSubmit();
    else add(choice);
  }

  return {
    /** Gift cards need a recipient. */
    recipientForm: isGiftCard(settings) ? recipientForm : undefined,
    onPressBasket,
  };
}
