import { useEffect, useMemo, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { type Article, articleOf } from '@/features/cart/broadleaf/articleOf';
import { type AddOutcome, addToBasket } from '@/features/cart/services/addToBasket';
import type { Cover } from '@/features/product/broadleaf/covers';
import { sheetOf } from '@/features/product/broadleaf/ProductSheet';
import { BLProductAPIConstantType } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { loadChoice } from '@/features/product/broadleaf/variants/loadChoice';
import { extractTargetProductSkuCodes, type ReferencedSku } from '@/features/product/broadleaf/variants/skus';
import { addItemRequestOf, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { I18nService } from '@/i18n/I18nService';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import type { AddedProduct } from '../components/AddedSheet';
import { type City, isCityNeeded } from '../delivery/useCity';
import type { Interaction } from '../hooks/useInteraction';
import type { Ask } from '../hooks/useQuestion';
import { addedOf, pricesOf } from './catalogueFacts';
import { inColour, inSize, type LookPiece, loadColour, loadLook } from './lookPieces';
import { begun } from './pageChoice';
import { ON_PAGE } from './useAddToBasket';
import { usePieceSheet } from './usePieceSheet';

interface Settings {
  /** The choice on the product's own page. */
  choice?: VariantChoice;
  /** Remaining pieces of that choice, where they are known. */
  left?: number;
  /** The warranty or care plan that is chosen there. */
  cover?: Cover;
  references: readonly ReferencedSku[];
  city: City;
  interaction: Interaction;
  ask: Ask;
  onAdded: (pieces: readonly AddedProduct[]) => void;
}

/** The sku of an article, because the search index has no whole products. */
const firstArticle = ({ productData: { variants = [], sku } }: VariantChoice): string | undefined =>
  variants[0]?.sku ?? sku;

const needsCity = ({ productData }: VariantChoice): boolean =>
  isCityNeeded(sheetOf(productData).conceptDelivery);

/** The page's own product with the page's current choice, stock and cover. */
function asOnPage(piece: LookPiece, choice: VariantChoice, left = 1, cover?: Cover): LookPiece {
  const { code, picture, ...words } = addedOf(choice, cover);
  return {
    ...piece,
    ...words,
    wasPrice: pricesOf(choice).wasPrice + (cover?.basePrice ?? 0),
    picture: picture || piece.picture,
    isSoldOut: left === 0,
    quantity: Math.min(piece.quantity, left),
    most: piece.most && left,
    colours: [],
  };
}

/** Products that complete the look: shown, chosen, and added one by one or together. */
export function useLook(settings: Settings) {
  const { choice, left, cover, references } = settings;
  const [items, setItems] = useState<LookPiece[]>([]);
  const [begin] = useState(latestOnly);
  const sheet = usePieceSheet();
  const own = choice && firstArticle(choice);
  const skus = useMemo(
    () => extractTargetProductSkuCodes(references, BLProductAPIConstantType.ctcKey),
    [references],
  );
  const shown = choice ? items.map((item) => (item.isOwn ? asOnPage(item, choice, left, cover) : item)) : [];
  const latest = useLatest({ ...settings, shown, picked: sheet.piece?.choice });

  useEffect(() => {
    if (!own) return;
    const isCurrent = begin();
    loadLook(own, skus).then(
      (look) => isCurrent() && setItems(look),
      (error) => Logger.warn('Loading the look failed', error),
    );
  }, [own, skus, begin]);

  const replace = (code: string, by: (item: LookPiece) => LookPiece) =>
    setItems((now) => now.map((item) => (item.code === code ? by(item) : item)));

  /** One add at a time. Reports its result to the shopper, refusals too. */
  const run = (pieces: readonly AddedProduct[], step: () => Promise<AddOutcome | undefined>) =>
    latest.current.interaction.run(async () => {
      try {
        const outcome = await step();
        if (outcome?.result === 'added') {
          latest.current.city.saveWarehouse();
          latest.current.onAdded(pieces);
        } else if (outcome) AlertHelper.error({ message: outcome.reason });
      } catch (error) {
        Logger.warn('A piece of the look could not be added', error);
        AlertHelper.error({ message: I18nService.t('discovery:failedToAddCart') });
      }
    });

  /** The page's own product uses the page's current choice. */
  async function choiceFor({ isOwn, code, size }: LookPiece): Promise<VariantChoice> {
    const found = isOwn ? latest.current.choice : await loadChoice(size || code);
    if (!found) throw new Error('The catalogue has no such product');
    return found;
  }

  /** Asks for a size when the choice on the page is incomplete or doesn't exist. True when it has asked. */
  function askedForOwnChoice(pieces: readonly LookPiece[], again: () => void): boolean {
    const { choice: onPage, ask } = latest.current;
    const isOpen = pieces.some(({ isOwn }) => isOwn) && !(onPage && addItemRequestOf(onPage));
    if (isOpen) ask({ about: 'size', action: 'discovery:addToBasket', again });
    return isOpen;
  }

  function askedForCity(wanted: readonly VariantChoice[], again: () => void): boolean {
    const { city, ask } = latest.current;
    const isOpen = !city.selectedCity && wanted.some(needsCity);
    if (isOpen) {
      city.need();
      ask({ about: 'city', action: 'discovery:addToBasket', again });
    }
    return isOpen;
  }

  function lineOf(wanted: VariantChoice, piece?: LookPiece): Article {
    const { city, cover } = latest.current;
    const article = articleOf(wanted, {
      quantity: piece?.quantity || 1,
      cover: piece?.isOwn ? cover : undefined,
      warehouseCode: needsCity(wanted) ? city.warehouse : undefined,
      ...ON_PAGE,
    });
    if (!article) throw new Error(`${wanted.productData.id} has to be chosen first`);
    return article;
  }

  function onAddPress(piece: LookPiece): void {
    if (askedForOwnChoice([piece], () => onAddPress(piece))) return;
    run([piece], async () => {
      const wanted = await choiceFor(piece);
      if (piece.needsChoice) sheet.open(begun(wanted));
      else if (!askedForCity([wanted], () => onAddPress(piece))) {
        return addToBasket(lineOf(wanted, piece));
      }
      return undefined;
    });
  }

  function onAddAllPress(): void {
    const chosen = latest.current.shown.filter(({ quantity }) => quantity > 0);
    if (askedForOwnChoice(chosen, onAddAllPress)) return;
    run(chosen, async () => {
      const wanted = await Promise.all(chosen.map(choiceFor));
      if (askedForCity(wanted, onAddAllPress)) return undefined;
      const lines = wanted.map((each, at) => lineOf(each, chosen[at]));
      const outcome = await addToBasket(lines);
      // Also after a failure: some pieces may be in the basket, and another try would double them.
      setItems((now) => now.map((item) => ({ ...item, quantity: 0 })));
      return outcome;
    });
  }

  /** Adds the sheet's choice. The sheet itself shows what is missing. */
  function addFromSheet(): void {
    const { picked } = latest.current;
    if (!picked || !addItemRequestOf(picked)) return;
    if (askedForCity([picked], addFromSheet)) {
      sheet.close();
      return;
    }
    run([addedOf(picked)], async () => {
      const outcome = await addToBasket(lineOf(picked));
      if (outcome.result === 'added') sheet.close();
      return outcome;
    });
  }

  return {
    items: shown,
    sheet,
    addFromSheet,
    onAddPress,
    onAddAllPress,
    onChoose: (code: string, quantity: number) => replace(code, (item) => ({ ...item, quantity })),
    async onSizePress(code: string, size: string): Promise<void> {
      const isCurrent = begin(code);
      replace(code, (item) => inSize(item, size));
      try {
        const found = await loadChoice(size);
        if (found && isCurrent()) replace(code, (item) => ({ ...item, ...pricesOf(found) }));
      } catch (error) {
        Logger.info('Loading the price of a piece failed', messageOf(error));
      }
    },
    async onColourPress(code: string, colour: string): Promise<void> {
      const isCurrent = begin(code);
      try {
        const other = await loadColour(colour);
        // The search does not know each colour.
        if (isCurrent()) replace(code, (item) => other ?? inColour(item, colour));
      } catch (error) {
        Logger.warn('CTC Color variant fetching failed', error);
      }
    },
  };
}
