import { flag, model, number } from './model';

/** The countdown of a timed promotion, as the countdown view takes it; times in milliseconds. */
export class PromotionTimer extends model('PromotionTimer', {
  showTimer: flag(),
  timerStartTime: number(),
  timerEndTime: number(),
}) {}
