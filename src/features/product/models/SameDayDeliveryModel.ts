/*
 * Models the same-day delivery answer, whose cutoff arrives as two texts and whose message may
 * contain HTML breaks.
 */
import { flag, model, text } from '@/models/model';

const LINE_BREAK = / *<br\s*\/?> */gi;

const parseWhole = (value: string): number => Number.parseInt(value, 10) || 0;

/** Same-day delivery of a product, with the latest time to order. */
export class SameDayDeliveryModel extends model('SameDayDeliveryModel', {
  cutoffHours: text(),
  cutoffMinutes: text(),
  message: text(),
  tooltip: text(),
  timerRequired: flag(),
}) {
  get displayMessage(): string {
    return this.message.replace(LINE_BREAK, '\n');
  }

  /**
   * Hours "2" and minutes "30" give 150; text without a leading number counts as 0.
   */
  get minutesLeft(): number {
    return 60 * parseWhole(this.cutoffHours) + parseWhole(this.cutoffMinutes);
  }
}
