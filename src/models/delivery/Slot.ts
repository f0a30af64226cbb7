import { any, model, text } from '../model';

/** A time window on one day. Once chosen, it also says which day that is. */
export class Slot extends model('Slot', {
  startTime: text(),
  endTime: text(),
  id: text(),
  date: text(),
  expressSlot: any<boolean | undefined>(),
  concept: text(),
}) {
  get getFormattedStartEndTime(): string {
    return [this.startTime, this.endTime].filter(Boolean).join(' – ');
  }
}
