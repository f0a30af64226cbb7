import type { ConceptCode } from '@/config/countries';
import { PlatformUtils } from '@/platform/PlatformUtils';

interface Size {
  height: number;
  width: number;
}

const signSizes: Record<string, Size> = {
  tillo: { height: 28, width: 101 },
  korvi: { height: 36, width: 36 },
  dovrin: { height: 32, width: 149 },
  ombrin: { height: 30, width: 85 },
  zento: { height: 31, width: 65 },
  nuvella: { height: 28, width: 182 },
  fennick: { height: 29, width: 110 },
  razzel: { height: 34, width: 80 },
  harvo: { height: 28, width: 185 },
  voltari: { height: 32, width: 32 },
} satisfies Record<Exclude<ConceptCode, 'pellan'> | 'harvo', Size>;

/** Size of a concept's remote logo beside products and orders. */
export function logoSize(concept = ''): Size {
  const name = concept.toLowerCase();
  if (name === 'pellan') return { height: 21, width: PlatformUtils.isIOS() ? 140 : 110 };
  return Object.hasOwn(signSizes, name) ? signSizes[name] : { height: 32, width: 32 };
}
