/*
 * Holds the state of one rating while the shopper fills it in. A new score is sent by `sendScore`
 * right away; reasons and comment stay in `choice` until `submit` sends them along with the same
 * score. Both go through `send`, which reports to the pages that show the order and then sets the
 * state, unless a newer send has begun.
 */
import { useEffect, useRef, useState } from 'react';
import { useOptionalData } from '@/store/useOptionalData';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { ordersChanged } from '../ordersChanged';
import { type RatingReason, rangeOf } from './RatingRange';
import { RatingService } from './RatingService';
import type { RatedPart } from './RatingTypes';
import { readRanges } from './readRanges';
import { sendRating } from './sendRating';

/** No score yet: 0 is a valid score. */
const NO_SCORE = -1;

interface Choice {
  score: number;
  category?: RatingReason;
  subCategory?: RatingReason;
  comment: string;
}

/** A rating in progress. The score is sent at once, the rest when the shopper sends it. */
export function useDeliveryRating(part: RatedPart, type?: string, initialScore = NO_SCORE) {
  // Each kind of survey has reasons of its own.
  const ranges = useOptionalData(
    async () => readRanges(await RatingService.getCategories(type)),
    type ?? 'order',
  );
  const [choice, setChoice] = useState<Choice>({ score: NO_SCORE, comment: '' });
  const [isScored, setScored] = useState(false);
  const [state, setState] = useState<'open' | 'failed' | 'sending' | 'done'>('open');
  // React calls this initializer once, so all sends of this rating share one guard.
  const [ignoreEarlier] = useState(lateResponseGuard);
  const { order, parcel } = part;

  async function send(details: Choice, nextState: 'open' | 'done'): Promise<void> {
    const isCurrent = ignoreEarlier();
    // A comment of nothing but spaces is left out.
    const comment = details.comment.trim() || undefined;
    const isAccepted = await sendRating({ order, parcel, ...details, comment });
    // Comes before the check below, since an accepted rating changes the order even if a newer one
    // has replaced it here.
    if (isAccepted) ordersChanged.send(order);
    if (!isCurrent()) return;
    setState(isAccepted ? nextState : 'failed');
    if (isAccepted) setScored(true);
  }

  /** Another score has other questions. */
  function sendScore(value: number): void {
    // Has no category or subcategory, so the reasons chosen for the earlier score are dropped.
    const newChoice = { score: value, comment: '' };
    setChoice(newChoice);
    setState('open');
    setScored(false);
    send(newChoice, 'open');
  }

  const hasBegun = useRef(false);
  useEffect(() => {
    // The effect runs after every render. The ref lets the initial score out once, so that it
    // can't overwrite a score chosen later.
    if (hasBegun.current || initialScore === NO_SCORE) return;
    hasBegun.current = true;
    sendScore(initialScore);
  });

  return {
    ...choice,
    /** The back end has the score. */
    isScored,
    state,
    range: ranges && rangeOf(ranges, choice.score),
    sendScore,
    chooseCategory: (category: RatingReason) =>
      setChoice((now) => ({ ...now, category, subCategory: undefined })),
    chooseSubCategory: (subCategory: RatingReason) => setChoice((now) => ({ ...now, subCategory })),
    setComment: (comment: string) => setChoice((now) => ({ ...now, comment })),
    submit() {
      if (state === 'sending') return;
      setState('sending');
      send(choice, 'done');
    },
  };
}

export type RatingInProgress = ReturnType<typeof useDeliveryRating>;
