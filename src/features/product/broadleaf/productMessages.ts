/*
 * Picks one offer per article from the marketing answer and turns it into plain fields for the
 * page. The page decides which of the two message lists is read.
 */
import { parseHtml, textOf } from '@/components/html/parseHtml';

/** An offer as the page shows it. */
export interface PromotionalMessage {
  displayTitle: string;
  displayDescription: string;
  link: string;
}

interface Message {
  priority: number;
  text?: string;
  displayHint?: string;
  link?: string;
}

type Messages = Partial<Record<string, Message[]>>;

export interface MarketingAnswer {
  productDetailMessages?: Messages;
  cartItemMessages?: Messages;
}

/**
 * Lazy, so it stops at the first closing tag and captures only the first paragraph's content.
 */
const PARAGRAPH = /<p[^>]*>([\s\S]*?)<\/p>/i;

/** The most important message for each article: the one with the lowest number. */
export function getPromotionalMessageFromResponse(
  { productDetailMessages, cartItemMessages }: MarketingAnswer,
  skus: readonly string[],
  page: 'PDP' | 'BASKET',
): Partial<Record<string, PromotionalMessage>> {
  const messages = (page === 'PDP' ? productDetailMessages : cartItemMessages) ?? {};
  return Object.fromEntries(
    skus.flatMap((sku) => {
      // Sorts a copy, which leaves the answer as it was; priorities 3 and 1 give the message with
      // 1.
      const [first] = [...(messages[sku] ?? [])].sort((one, other) => one.priority - other.priority);
      // Articles without a message get no entry at all.
      if (!first) return [];
      const { text = '', displayHint = '', link = '' } = first;
      const displayDescription = textOf(parseHtml(PARAGRAPH.exec(text)?.[1] ?? text));
      return [[sku, { displayTitle: displayHint, displayDescription, link }]];
    }),
  );
}
