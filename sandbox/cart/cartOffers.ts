import type { Found } from '../catalogue/catalogue';
import type { CountryCode } from '../catalogue/concepts';
import { rounder } from '../catalogue/countries';
import type { Product, Text } from '../catalogue/types';
import { type ProductSet, productSets } from './productSets';

/** An article in the cart as offers see it. */
export interface Piece {
  lineId: string;
  article: Found;
  price: number;
}

interface CartOffer {
  /** Id of the offer in the answers of the Broadleaf services. Some are numbers. */
  id: string;
  title: Text;
  applies: (product: Product) => boolean;
  /** Number of pieces for which the offer applies once. */
  pieces: number;
  /** Saving on each piece of a full group, the dearest piece first. */
  savings: (prices: number[]) => number[];
}

const hasOffer =
  (offerCode: string) =>
  ({ offers }: Product) =>
    offers.some(({ code }) => code === offerCode);

/** Offers for buying several articles together. The first one that applies to an article counts. */
const cartOffers: CartOffer[] = [
  {
    id: '7',
    title: { en: 'Buy 2 Get 1 Free', ar: 'اشترِ قطعتين واحصل على الثالثة مجانًا' },
    applies: hasOffer('THREEFORTWO'),
    pieces: 3,
    savings: (prices) => prices.map((price, at) => (at === 2 ? price : 0)),
  },
  {
    id: '12',
    title: { en: 'Buy 2 for Less', ar: 'اشترِ قطعتين بسعر أقل' },
    applies: hasOffer('MIXMATCH'),
    pieces: 2,
    // Two articles at 99 cost 149 together.
    savings: (prices) => prices.map((price) => (price * 49) / 198),
  },
  {
    id: 'B',
    title: { en: '2 Scarves, 20% Off', ar: 'وشاحان بخصم 20%' },
    applies: ({ categories }) => categories.some((code) => code.endsWith('accessories-scarves')),
    pieces: 2,
    savings: (prices) => prices.map((price) => price * 0.2),
  },
];

export const cartOfferOf = (product: Product): CartOffer | undefined =>
  cartOffers.find(({ applies }) => applies(product));

export interface OfferOutcome {
  offer: Pick<CartOffer, 'id' | 'title'>;
  /** True when the line counts for the offer, even if another line gets cheaper. */
  isApplied: boolean;
  /** Taken off the line as a whole. */
  saving: number;
  /** Number of pieces still missing for the offer. */
  missing: number;
}

/** The pieces of one whole set, if they are all there. */
function wholeSet({ parts }: ProductSet, pieces: Piece[]): Piece[] | undefined {
  const piecesByPart = parts.map(({ product, quantity }) =>
    pieces.filter((piece) => piece.article.product === product).slice(0, quantity),
  );
  return piecesByPart.every(({ length }, at) => length === parts[at].quantity)
    ? piecesByPart.flat()
    : undefined;
}

/** Savings of a cart by line. */
export function offersOf(pieces: Piece[], country: CountryCode): Map<string, OfferOutcome> {
  const outcomes = new Map<string, OfferOutcome>();
  const round = rounder(country);
  let piecesLeft = pieces;
  for (const offer of productSets())
    for (let set = wholeSet(offer, piecesLeft); set; set = wholeSet(offer, piecesLeft)) {
      const fullPrice = set.reduce((sum, { price }) => sum + price, 0);
      let savingLeft = Math.max(0, fullPrice - offer.priceIn(country));
      const share = savingLeft / fullPrice;
      for (const [at, { lineId, price }] of set.entries()) {
        const saving = at === set.length - 1 ? savingLeft : round(price * share);
        savingLeft -= saving;
        const previousSaving = outcomes.get(lineId)?.saving ?? 0;
        outcomes.set(lineId, { offer, isApplied: true, saving: previousSaving + saving, missing: 0 });
      }
      const usedPieces = set;
      piecesLeft = piecesLeft.filter((piece) => !usedPieces.includes(piece));
    }
  for (const offer of cartOffers) {
    const offerPieces = piecesLeft
      .filter(({ article }) => cartOfferOf(article.product) === offer)
      .sort((one, other) => other.price - one.price);
    const inGroups = offerPieces.length - (offerPieces.length % offer.pieces);
    const missing = inGroups > 0 ? 0 : offer.pieces - offerPieces.length;
    for (const { lineId } of offerPieces)
      outcomes.set(lineId, { offer, isApplied: false, saving: 0, missing });
    for (let first = 0; first < inGroups; first += offer.pieces) {
      const group = offerPieces.slice(first, first + offer.pieces);
      offer.savings(group.map(({ price }) => price)).forEach((saving, at) => {
        const outcome = outcomes.get(group[at].lineId)!;
        outcome.isApplied = true;
        outcome.saving += saving;
      });
    }
  }
  return outcomes;
}
