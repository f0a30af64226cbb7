import { LocaleService } from './LocaleService';

/** Names the loyalty programme as the shopper's country does: India has another name for it. Links stay as they are. */
export const withProgrammeName = (text: string): string =>
  LocaleService.current().isRegionGCC
    ? text
    : text
        .replace(/\b(a)n(?= Ovanti)/gi, '$1')
        .replace(/(?<!\S)Ovanti/g, 'Varnel Rewards')
        .replaceAll('أوفانتي', 'مكافآت فارنيل');
