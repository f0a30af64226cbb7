import { model, text } from '../model';

interface TimeWindow {
  startTime?: string;
  endTime?: string;
}

/** "09:00 – 13:00", in this order in Arabic texts, too. */
export function windowText({ startTime, endTime }: TimeWindow): string {
  const times = [startTime, endTime].filter(Boolean).join(' – ');
  return times && `\u2066${times}\u2069`;
}

/** A time window on one day. */
export class Slot extends model('Slot', {
  startTime: text(),
  endTime: text(),
  id: text(),
}) {}
