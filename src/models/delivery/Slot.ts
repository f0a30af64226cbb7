import { model, text } from '../model';

/** A time window on one day. */
export class Slot extends model('Slot', {
  startTime: text(),
  endTime: text(),
  id: text(),
}) {
  get getFormattedStartEndTime(): string {
    return [this.startTime, this.endTime].filter(Boolean).join(' – ');
  }
}
