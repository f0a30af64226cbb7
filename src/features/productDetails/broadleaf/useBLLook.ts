import { useEffect, useMemo, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { type AddOutcome, blAddFlow } from '@/features/cart/broadleaf/blAddFlow';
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
import { inColour, type LookPiece, loadColour, loadLook } from './lookPieces';
import { reportOf } from './useBLAddToBasket';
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

  /** One thing at a time. What was added is told, a refusal too. */
  const run = (pieces: readonly AddedProduct[], step: () => Promise<AddOutcome | undefined>) =>
    latest.current.interaction.run(async () => {
      try {
        const outcome = await step();
        if (outcome?.isAdded) latest.current.onAdded(pieces);
        else if (outcome) AlertHelper.error({ message: outcome.message });
      } catch (error) {
        Logger.warn('A piece of the look could not be added', error);
        AlertHelper.error({ message: I18nService.t('discovery:failedToAddCart') });
      }
    });

  /** The page's own product is had as it is chosen there. */
  async function choiceFor({ isOwn, code }: LookPiece): Promise<VariantChoice> {
    const found = isOwn ? latest.current.choice : await blAddFlow.begin(code);
    if (!found) throw new Error('The catalogue has no such product');
    return found;
  }

  /** A part of the page's own choice is open, or its parts do not exist together. */
  function isOwnOpen(pieces: readonly LookPiece[], again: () => void): boolean {
    const { choice: onPage, ask } = latest.current;
    const isOpen = pieces.some(({ isOwn }) => isOwn) && !(onPage && addItemRequestOf(onPage));
    if (isOpen) ask({ about: 'size', action: 'discovery:addToBasket', again });
    return isOpen;
  }

  function onAddPress(piece: LookPiece): void {
    if (isOwnOpen([piece], () => onAddPress(piece))) return;
    run([piece], async () => {
      const wanted = await choiceFor(piece);
      if (!piece.needsChoice) return blAddFlow.addChoice(wanted, 1, { report: reportOf(wanted) });
      await sheet.open(wanted);
      return undefined;
    });
  }

  function onAddAllPress(): void {
    const chosen = items.filter(({ quantity }) => quantity > 0);
    if (isOwnOpen(chosen, onAddAllPress)) return;
    run(chosen, async () => {
      const wanted = await Promise.all(chosen.map(choiceFor));
      const lines = wanted.map((each, at) => {
        const item = addItemRequestOf(each);
        if (!item) throw new Error(`${chosen[at].code} has to be chosen first`);
        return { ...item, quantity: chosen[at].quantity };
      });
      const outcome = await blAddFlow.addMany(lines, { reports: wanted.map(reportOf) });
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
      if (!picked || !addItemRequestOf(picked)) return;
      run([addedOf(picked)], async () => {
        const outcome = await blAddFlow.addChoice(picked, 1, { report: reportOf(picked) });
        if (outcome?.isAdded) sheet.close();
        return outcome;
      });
    },
    onAddPress,
    onAddAllPress,
    onChoose: (code: string, quantity: number) => replace(code, (item) => ({ ...item, quantity })),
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
