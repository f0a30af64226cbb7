import type { CartLine } from '@/features/cart/models/CartLine';
import type { TextKey } from '@/i18n/TextKey';
import { removeHtmlTags } from '@/utils/removeHtmlTags';

type SegmentState = 'done' | 'later' | 'failed';

interface ReturnedItem {
  key: string;
  line: CartLine;
  price: string;
}

/** A return in the same form from either back end. */
export interface ReturnView {
  /** Number for withdrawing it. */
  rma: string;
  waybill: string;
  mayWithdraw: boolean;
  /** Pickup or refund date: plain words, then those in bold. */
  promise: [plain: string, bold: string];
  /** Empty when the progress is unknown. */
  segments: SegmentState[];
  status: string;
  /** True when the courier could not collect it, or the shop refused it. */
  hasFailed: boolean;
  /** Stopped: the shopper keeps everything. */
  isStopped: boolean;
  note: { title: string; text: string; isHighlighted: boolean };
  items: ReturnedItem[];
  /** Refunded amounts by destination. */
  amounts: { label: TextKey; amount: string }[];
  total: string;
  /** Refund date as text; empty until then. */
  refundedOn: string;
  /** Amounts that are not refunded. */
  keptAmounts: { label: TextKey; amount: string }[];
  /** Pickup address, line by line. */
  address: string[];
}

/** Stage of a return that the shopper has stopped. */
export const STOPPED = 5;
const STEPS = [1, 2, 3, 4];

/** Segments of a return at this stage. One that ends early has two steps done. */
export function segmentsOf(stage: number, hasFailed: boolean): SegmentState[] {
  if (hasFailed) return ['done', 'done', 'failed', 'later'];
  if (stage === STOPPED) return ['done', 'done', 'failed', 'failed'];
  // Nobody knows what a further stage would mean.
  return stage < STOPPED ? STEPS.map((step) => (step <= Math.floor(stage) ? 'done' : 'later')) : [];
}

export const htmlToText = (html: string): string => removeHtmlTags(html.replace(/<br\s*\/?>/gi, '\n'));

/** "We collect it <b>on Friday</b> …": the text after the bold words is not shown. */
export function splitAtBold(text = ''): [string, string] {
  const [plain, rest = ''] = text.split('<b>');
  return [plain, rest.split('</b>')[0]];
}
