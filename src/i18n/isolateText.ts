import { I18nService } from './I18nService';

const ARABIC = /[\u0600-\u06ff]/;

/** Isolates text that may run in the other direction, so that its neighbours keep theirs: "المقاس: 38 Short". */
export const isolateText = (text: string): string =>
  I18nService.isRTL || ARABIC.test(text) ? `\u2068${text}\u2069` : text;
