import { useEffect, useMemo, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { type AddOutcome, type BasketItem, blAddFlow } from '@/features/cart/broadleaf/blAddFlow';
import { BLProductAPIConstantType } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { extractTargetProductSkuCodes, type ReferencedSku } from '@/features/product/broadleaf/variants/skus';
import { addItemRequestOf, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { I18nService } from '@/i18n/I18nService';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import type { AddedProduct } from '../components/AddedSheet';
import type { Interaction } from '../hooks/useInteraction';
import type { Ask } from '../hooks/useQuestion';
import { addedOf, pricesOf } from './catalogueFacts';
import { type LookPiece, loadColour, loadLook } from './lookPieces';
import { usePieceSheet } from './usePieceSheet';

interface Settings {
  /** Of the product on the page. */
  choice?: VariantChoice;
  references: readonly ReferencedSku[];
  interaction: Interaction;
  ask: Ask;
  onAdded: (pieces: readonly AddedProduct[]) => void;
}

/** An article, as the search index knows no products as a whole. */
const firstArticle = ({ productData: { variants = [], sku } }: VariantChoice): string | undefined =>
  variants[0]?.sku ?? sku;

/** The page's own product looks as it is chosen there. */
const asOnPage = (piece: LookPiece, choice: VariantChoice): LookPiece => ({
  ...piece,
  ...pricesOf(choice),
  picture: addedOf(choice).picture || piece.picture,
  colours: [],
});

/** What completes the look: seen, chosen, and added one by one or together. */
export function useBLLook(settings: Settings) {
  const { choice, references } = settings;
  const latest = useLatest(settings);
  const [items, setItems] = useState<LookPiece[]>([]);
  const [begin] = useState(latestOnly);
  const sheet = usePieceSheet();
  const own = choice && firstArticle(choice);
  const skus = useMemo(
    () => extractTargetProductSkuCodes(references, BLProductAPIConstantType.ctcKey),
    [references],
  );

  useEffect(() => {
    if (!own) return;
    const isCurrent = begin();
    loadLook(own, skus).then(
      (look) => isCurrent() && setItems(look),
      (error) => Logger.warn('What completes the look did not come', error),
    );
  }, [own, skus, begin]);

  const replace = (code: string, by: (item: LookPiece) => LookPiece) =>
    setItems((now) => now.map((item) => (item.code === code ? by(item) : item)));

  /** One thing at a time, and whatever happens the page is free afterwards. */
  async function run(
    pieces: readonly AddedProduct[],
    step: () => Promise<AddOutcome | undefined>,
  ): Promise<void> {
    const { interaction, onAdded } = latest.current;
    if (!interaction.begin()) return;
    try {
      const outcome = await step();
      if (outcome?.isAdded) onAdded(pieces);
      else if (outcome) AlertHelper.error({ message: outcome.message });
    } catch (error) {
      Logger.warn('A piece of the look could not be added', error);
      AlertHelper.error({ message: I18nService.t('discovery:failedToAddCart') });
    } finally {
      interaction.end();
    }
  }

  /** The page's own product as it is chosen there; nothing while a choice is missing. */
  const itemOf = ({ isOwn, code, productId, quantity }: LookPiece): BasketItem | undefined => {
    if (!isOwn) return { productId, sku: code, quantity };
    const { choice: onPage } = latest.current;
    const item = onPage && addItemRequestOf(onPage);
    return item && { ...item, quantity };
  };

  /** The page's own colour and size do not exist together, or one of them is missing. */
  const askForSize = (again: () => void) =>
    latest.current.ask({ about: 'size', action: 'discovery:addToBasket', again });

  function onAddPress(piece: LookPiece): void {
    if (piece.needsChoice) {
      run([], async () => {
        await sheet.open(piece.code);
        return undefined;
      });
      return;
    }
    const item = itemOf({ ...piece, quantity: 1 });
    if (item) run([piece], () => blAddFlow.add(item));
    else askForSize(() => onAddPress(piece));
  }

  function onAddAllPress(): void {
    const chosen = items.filter(({ quantity }) => quantity > 0);
    const complete = chosen.map(itemOf).filter((item) => item !== undefined);
    if (complete.length < chosen.length) {
      askForSize(onAddAllPress);
      return;
    }
    run(chosen, async () => {
      const outcome = await blAddFlow.addMany(complete);
      // Also after a failure: some of them may be in the basket, and a repetition would double them.
      setItems((now) => now.map((item) => ({ ...item, quantity: 0 })));
      return outcome;
    });
  }

  return {
    items: choice ? items.map((item) => (item.isOwn ? asOnPage(item, choice) : item)) : [],
    sheet,
    /** What was chosen in the sheet; it says what is missing. */
    addFromSheet(): void {
      const picked = sheet.piece?.choice;
      const item = picked && addItemRequestOf(picked);
      if (!item) return;
      run([addedOf(picked)], async () => {
        const outcome = await blAddFlow.add(item);
        if (outcome.isAdded) sheet.close();
        return outcome;
      });
    },
    onAddPress,
    onAddAllPress,
    onChoose: (code: string, quantity: number) => replace(code, (item) => ({ ...item, quantity })),
    async onColourPress(code: string, colour: string): Promise<void> {
      try {
        const other = await loadColour(colour);
        if (other) replace(code, () => other);
      } catch (error) {
        Logger.warn('CTC Color variant fetching failed', error);
      }
    },
  };
}
