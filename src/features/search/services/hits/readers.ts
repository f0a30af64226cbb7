import { ConfigHelper } from '@/config/ConfigHelper';
import type { Hit } from '../../models/AlgoliaQuery';

/** Small readers of a hit, whose keys may be missing, and whose texts come in one or in both languages. */

export const textIn = (value: unknown, language: string): string => {
  const found = typeof value === 'object' && value !== null ? (value as Hit)[language] : value;
  return typeof found === 'string' ? found : '';
};

export const text = (value: unknown): string => (typeof value === 'string' ? value : '');
export const amount = (value: unknown): number => (typeof value === 'number' ? value : 0);
export const list = <Item = Hit>(value: unknown): Item[] => (Array.isArray(value) ? (value as Item[]) : []);
export const record = (value: unknown): Hit =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Hit) : {};

type GalleryEntry = string | { type?: string; url?: string };

const VIDEO = /\.(?:mp4|webm|ogg|mov)$/i;

function isVideo(entry: GalleryEntry): boolean {
  if (typeof entry !== 'string') return entry.type === ConfigHelper.getVideoFormat();
  return entry.includes('/v/') || VIDEO.test(entry.split('?')[0]);
}

/** The first picture of a gallery, whose entries are addresses or records. */
export function extractGalleryImage(gallery: unknown): string {
  const entry = list<GalleryEntry>(gallery).find((item) => item && !isVideo(item));
  return (typeof entry === 'string' ? entry : entry?.url) ?? '';
}

/** A name of the hit with the typed letters marked; empty when the index marked nothing. */
export function extractHighlightForKey(highlights: unknown, key: string, language: string): string {
  const marked = record(record(record(highlights)[key])[language]);
  return text(marked.value).replace(/<\/?em>/g, '');
}

export const priceRecord = (currencyIso: string, value: unknown) => ({
  currencyIso,
  formattedValue: '',
  priceType: '',
  value: amount(value),
});
