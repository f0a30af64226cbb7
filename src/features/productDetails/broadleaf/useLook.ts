import { useEffect, useMemo, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { type Article, buildArticleToAdd } from '@/features/cart/broadleaf/buildArticleToAdd';
import { type AddOutcome, addToBasket } from '@/features/cart/services/addToBasket';
import type { Cover } from '@/features/product/broadleaf/covers';
import { loadChoice } from '@/features/product/broadleaf/variants/loadChoice';
import { extractTargetProductSkuCodes, type ReferencedSku } from '@/features/product/broadleaf/variants/skus';
import { addItemRequestOf, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { I18nService } from '@/i18n/I18nService';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import type { AddedProduct } from '../components/AddedSheet';
import { type City, isCityNeeded, saveWarehouse } from '../delivery/useCity';
import { addedProductOf, pricesOf } from './choiceFacts';
import { chooseColour, chooseSize, type LookPiece, loadColour, loadLook } from './lookPieces';
import { createPageChoice } from './pageChoice';
import { comesByFleet } from './pageFacts';
import { ON_PAGE, type Purchase } from './useAddToBasket';
import { usePieceSheet } from './usePieceSheet';

interface Settings extends Purchase {
  references: readonly ReferencedSku[];
  city: City;
  onAdded: (pieces: readonly AddedProduct[]) => void;
}

/** The sku of an article, because the search index has no whole products. */
const firstSku = ({ productData: { variants = [], sku } }: VariantChoice): string | undefined =>
  variants[0]?.sku ?? sku;

const needsCity = ({ productData }: VariantChoice): boolean => isCityNeeded(comesByFleet(productData));

/** The page's own product with the page's current choice, stock and cover. */
function mergePageChoice(piece: LookPiece, choice: VariantChoice, stockLeft = 1, cover?: Cover): LookPiece {
  const { code, picture, ...words } = addedProductOf(choice, cover);
  return {
    ...piece,
    ...words,
    wasPrice: pricesOf(choice).wasPrice + (cover?.basePrice ?? 0),
    picture: picture || piece.picture,
    isSoldOut: stockLeft === 0,
    quantity: Math.min(piece.quantity, stockLeft),
    most: piece.most && stockLeft,
    colours: [],
  };
}

/** Products that complete the look: shown, chosen, and added one by one or together. */
export function useLook(settings: Settings) {
  const { choice, stockLeft, cover, references } = settings;
  const [items, setItems] = useState<LookPiece[]>([]);
  const [ignoreEarlier] = useState(lateResponseGuard);
  const sheet = usePieceSheet();
  const ownSku = choice && firstSku(choice);
  const skus = useMemo(
    () => extractTargetProductSkuCodes(references, 'COMPLETE_THE_COLLECTION'),
    [references],
  );
  const shownItems = choice
    ? items.map((item) => (item.isOwn ? mergePageChoice(item, choice, stockLeft, cover) : item))
    : [];
  const latest = useLatest({ ...settings, shownItems, sheetChoice: sheet.piece?.choice });

  useEffect(() => {
    if (!ownSku) return;
    const isCurrent = ignoreEarlier();
    loadLook(ownSku, skus).then(
      (look) => isCurrent() && setItems(look),
      (error) => Logger.warn('Loading the look failed', error),
    );
  }, [ownSku, skus, ignoreEarlier]);

  const replaceItem = (code: string, change: (item: LookPiece) => LookPiece) =>
    setItems((now) => now.map((item) => (item.code === code ? change(item) : item)));

  /** One add at a time. Reports its result to the shopper, refusals too. */
  const runAdd = (pieces: readonly AddedProduct[], step: () => Promise<AddOutcome | undefined>) =>
    latest.current.singleAction.run(async () => {
      try {
        const outcome = await step();
        if (outcome?.result === 'added') {
          saveWarehouse(latest.current.city);
          latest.current.onAdded(pieces);
        } else if (outcome) AlertHelper.error({ message: outcome.reason });
      } catch (error) {
        Logger.warn('A piece of the look could not be added', error);
        AlertHelper.error({ message: I18nService.t('discovery:failedToAddCart') });
      }
    });

  /** The page's own product uses the page's current choice. */
  async function choiceFor({ isOwn, code, size }: LookPiece): Promise<VariantChoice> {
    const choiceOfPiece = isOwn ? latest.current.choice : await loadChoice(size || code);
    if (!choiceOfPiece) throw new Error('The catalogue has no such product');
    return choiceOfPiece;
  }

  /** Asks for a size when the choice on the page is incomplete or doesn't exist. True when it has asked. */
  function askForMissingSize(pieces: readonly LookPiece[], repeatPress: () => void): boolean {
    const { choice: pageChoice, ask } = latest.current;
    const isMissing = pieces.some(({ isOwn }) => isOwn) && !(pageChoice && addItemRequestOf(pageChoice));
    if (isMissing) ask({ about: 'size', action: 'discovery:addToBasket', repeatPress });
    return isMissing;
  }

  function askForMissingCity(choices: readonly VariantChoice[], repeatPress: () => void): boolean {
    const { city, ask } = latest.current;
    const isMissing = !city.selectedCity && choices.some(needsCity);
    if (isMissing) {
      city.requireCity();
      ask({ about: 'city', action: 'discovery:addToBasket', repeatPress });
    }
    return isMissing;
  }

  function lineOf(choiceOfPiece: VariantChoice, piece?: LookPiece): Article {
    const { city, cover } = latest.current;
    const article = buildArticleToAdd(choiceOfPiece, {
      quantity: piece?.quantity || 1,
      cover: piece?.isOwn ? cover : undefined,
      warehouseCode: needsCity(choiceOfPiece) ? city.warehouse : undefined,
      ...ON_PAGE,
    });
    if (!article) throw new Error(`${choiceOfPiece.productData.id} has to be chosen first`);
    return article;
  }

  function onAddPress(piece: LookPiece): void {
    if (askForMissingSize([piece], () => onAddPress(piece))) return;
    runAdd([piece], async () => {
      const choiceOfPiece = await choiceFor(piece);
      if (piece.needsChoice) sheet.open(createPageChoice(choiceOfPiece));
      else if (!askForMissingCity([choiceOfPiece], () => onAddPress(piece))) {
        return addToBasket(lineOf(choiceOfPiece, piece));
      }
      return undefined;
    });
  }

  function onAddAllPress(): void {
    const chosenItems = latest.current.shownItems.filter(({ quantity }) => quantity > 0);
    if (askForMissingSize(chosenItems, onAddAllPress)) return;
    runAdd(chosenItems, async () => {
      const choices = await Promise.all(chosenItems.map(choiceFor));
      if (askForMissingCity(choices, onAddAllPress)) return undefined;
      const lines = choices.map((each, at) => lineOf(each, chosenItems[at]));
      const outcome = await addToBasket(lines);
      // Also after a failure: some pieces may be in the basket, and another try would double them.
      setItems((now) => now.map((item) => ({ ...item, quantity: 0 })));
      return outcome;
    });
  }

  /** Adds the sheet's choice. The sheet itself shows what is missing. */
  function addFromSheet(): void {
    const { sheetChoice } = latest.current;
    if (!sheetChoice || !addItemRequestOf(sheetChoice)) return;
    if (askForMissingCity([sheetChoice], addFromSheet)) {
      sheet.close();
      return;
    }
    runAdd([addedProductOf(sheetChoice)], async () => {
      const outcome = await addToBasket(lineOf(sheetChoice));
      if (outcome.result === 'added') sheet.close();
      return outcome;
    });
  }

  return {
    items: shownItems,
    sheet,
    addFromSheet,
    onAddPress,
    onAddAllPress,
    onChoose: (code: string, quantity: number) => replaceItem(code, (item) => ({ ...item, quantity })),
    async onSizePress(code: string, size: string): Promise<void> {
      const isCurrent = ignoreEarlier(code);
      replaceItem(code, (item) => chooseSize(item, size));
      try {
        const choiceInSize = await loadChoice(size);
        if (choiceInSize && isCurrent())
          replaceItem(code, (item) => ({ ...item, ...pricesOf(choiceInSize) }));
      } catch (error) {
        Logger.info('Loading the price of a piece failed', messageOf(error));
      }
    },
    async onColourPress(code: string, colour: string): Promise<void> {
      const isCurrent = ignoreEarlier(code);
      try {
        const pieceInColour = await loadColour(colour);
        // The search does not know each colour.
        if (isCurrent()) replaceItem(code, (item) => pieceInColour ?? chooseColour(item, colour));
      } catch (error) {
        Logger.warn('CTC Color variant fetching failed', error);
      }
    },
  };
}
