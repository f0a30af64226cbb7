import { flag, model, moment } from './model';

/** The countdown of a timed promotion, as the countdown view takes it. */
export class PromotionTimer extends model('PromotionTimer', {
  showTimer: flag(),
  timerStartTime: moment(),
  timerEndTime: moment(),
}) {}
