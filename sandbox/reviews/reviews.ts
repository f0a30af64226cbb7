/*
 * Keeps the reviews that shoppers write in a sandbox world and merges them with the catalogue's
 * own. A new review is stored as waiting, and once its state is 'shown' reviewsOf and ratingOf
 * count it in. Votes are kept apart by review id, since both written and catalogue reviews can get
 * them, and are added when a list is read.
 */
import { catalogue } from '../catalogue/catalogue';
import { averageOf } from '../catalogue/reviews';
import type { Language, Product, Rating, Review } from '../catalogue/types';
import { Refusal } from '../Refusal';
import { type World, worldState } from '../world';

const DAY = 24 * 60 * 60 * 1000;

/** A shopper's review of a product. It is published once the shop has approved it. */
export interface WrittenReview {
  id: string;
  product: string;
  /** E-mail address; missing for guests. */
  owner?: string;
  author: string;
  language: Language;
  stars: number;
  title: string;
  text: string;
  at: number;
  state: 'waiting' | 'shown' | 'refused';
}

/** Earlier reviews of two shoppers, one in each state. */
function earlierReviews(): WrittenReview[] {
  const texts = [
    ['shown', 5, 'Worn every week', 'Fits well and still looks new after a summer of washing.', 40],
    ['waiting', 4, 'Nice, a little long', 'Good fabric. The sleeves could be shorter.', 1],
    ['refused', 1, 'Call me', 'My number is on the parcel, please call me about the refund.', 12],
  ] as const;
  // Takes the last three plain products, one for each text, so both shoppers have reviewed the
  // same three.
  const products = catalogue()
    .products.filter(({ item }) => item === 'product')
    .slice(-texts.length);
  // An id joins the shopper's index and the text's index: the second shopper's waiting review is
  // R11.
  return ['layla@shopper.example', 'layla.kw@shopper.example'].flatMap((owner, twin) =>
    texts.map(([state, stars, title, text, daysAgo], at) => ({
      id: `R${twin}${at}`,
      product: products[at].id,
      owner,
      author: 'Layla',
      language: 'en' as const,
      stars,
      title,
      text,
      at: Date.now() - daysAgo * DAY,
      state,
    })),
  );
}

const reviewsIn = worldState('reviews', () => ({
  written: earlierReviews(),
  /** Votes by review since the start: helpful, not helpful. */
  votes: new Map<string, [yes: number, no: number]>(),
}));

/**
 * Returns the stored array, not a copy, so the panel's change of a state takes effect here too.
 */
export const writtenReviews = (world: World): WrittenReview[] => reviewsIn(world).written;

/** A shopper who reviews a product again has two reviews. */
export function writeReview(world: World, review: Omit<WrittenReview, 'id' | 'at' | 'state'>): void {
  const state = reviewsIn(world);
  // Refuses 0, 6 or 4.5 before anything is stored, because ratingOf uses the stars as an array
  // position.
  if (![1, 2, 3, 4, 5].includes(review.stars)) throw new Refusal('review incomplete');
  const id = `R${state.written.length + 1}`;
  state.written.push({ ...review, id, at: Date.now(), state: 'waiting' });
}

export function voteFor(world: World, review: string, isHelpful: boolean): void {
  // Looks through written reviews in any state and through those of every catalogue product.
  const isKnown = [...writtenReviews(world), ...catalogue().products.flatMap(({ reviews }) => reviews)].some(
    ({ id }) => id === review,
  );
  if (!isKnown) throw new Refusal('unknown review');
  const [yes, no] = reviewsIn(world).votes.get(review) ?? [0, 0];
  reviewsIn(world).votes.set(review, isHelpful ? [yes + 1, no] : [yes, no + 1]);
}

const publishedReviews = (world: World, { id }: Product): WrittenReview[] =>
  writtenReviews(world).filter(({ product, state }) => product === id && state === 'shown');

/** Newest first. */
export function reviewsOf(world: World, product: Product): Review[] {
  // Replaces the time by whole days, rounded down: 36 hours give 1. The counts start at zero
  // because votes are added below.
  const newReviews = publishedReviews(world, product).map(
    ({ at, ...review }): Review => ({
      ...review,
      daysAgo: Math.floor((Date.now() - at) / DAY),
      helpful: 0,
      notHelpful: 0,
    }),
  );
  // The filter and map above made a new array, so reversing it leaves the stored order alone.
  return [...newReviews.reverse(), ...product.reviews].map((review) => {
    const [yes, no] = reviewsIn(world).votes.get(review.id) ?? [0, 0];
    return { ...review, helpful: review.helpful + yes, notHelpful: review.notHelpful + no };
  });
}

export function ratingOf(world: World, product: Product): Rating {
  // Works on a copy, or each call would add the same reviews to the product's own rating again.
  // Five stars count at position 4.
  const stars = [...product.rating.stars] as Rating['stars'];
  for (const review of publishedReviews(world, product)) stars[review.stars - 1] += 1;
  return { stars, count: stars.reduce((sum, many) => sum + many, 0), average: averageOf(stars) };
}
