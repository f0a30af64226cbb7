/*
 * Converts a catalogue product into the flat record that the engine sends for one place in a rail.
 * The product's first colour stands for it, and the country selects its price. Some fields vary on
 * purpose with the index in the rail, so that one answer holds several styles of export.
 */
import type { CountryCode } from '../../catalogue/concepts';
import type { Badge, Language, Product } from '../../catalogue/types';
import { mediumAddress } from '../../pictures/mediumAddress';
import type { PictureAddress } from '../search/hits';

/**
 * The engine's codes for corners are texts, not numbers.
 */
const POSITIONS = { topLeft: '1', topRight: '2', bottomLeft: '3', bottomRight: '4' } as const;
const LANGUAGES = [
  ['En', 'en'],
  ['Ar', 'ar'],
] as const satisfies [string, Language][];

/** The engine's catalogue has no lists: `badgeTitle1En`, `badgeTitle1Ar`, … */
const badgeFields = (badges: Badge[]): Record<string, string> =>
  Object.fromEntries(
    badges.slice(0, 4).flatMap(({ title, visible, corner, code, style }, index) =>
      LANGUAGES.flatMap(([suffix, language]) => {
        // The number counts from 1: the first badge in English gives "1En" and so badgeTitle1En.
        // With four badges at most, the numbers end at 4.
        const slot = `${index + 1}${suffix}`;
        return [
          [`badgeTitle${slot}`, title[language]],
          [`badgeVisible${slot}`, String(visible)],
          [`badgePosition${slot}`, POSITIONS[corner]],
          [`badgeCode${slot}`, code],
          [`badgeCssStyle${slot}`, style],
        ];
      }),
    ),
  );

interface Place {
  country: CountryCode;
  /** Each root has a catalogue with other ids. */
  isBroadleaf: boolean;
  address: PictureAddress;
}

/** A product as the engine recommends it. The merchandisers' exports are not all alike. */
export function recommendedItem(product: Product, index: number, { country, isBroadleaf, address }: Place) {
  // A product needs at least one colour, since its media are read right away.
  const [colour] = product.colours;
  const price = product.prices[country];
  // Without any media, main is undefined and the gallery is empty. The first medium may be a
  // video, which is why colorVariantCodeImage searches for a picture separately.
  const [main, ...gallery] = colour.media.map((medium) => mediumAddress(medium, product, address));
  // Applies to the items at index 8, 17 and so on, which get the text 'null' as their English type
  // and an empty Arabic one.
  const hasNoType = index % 9 === 8;
  // The gallery's separator alternates: "|" at even indexes and "," at odd ones. An employee price
  // of 0 is sent as null.
  return {
    ...(isBroadleaf
      ? {
          id: colour.skus[0]?.sku ?? colour.id,
          productContextId: product.id,
          imageLink: main ?? '',
          galleryImages: gallery.join(index % 2 ? ',' : '|'),
        }
      : { id: colour.id }),
    colorVariantCodeImage: address(colour.media.find(({ type }) => type !== 'video')?.picture),
    itemGroupId: product.id,
    nameEn: product.name.en,
    nameAr: product.name.ar,
    link: `/p/${colour.id}`,
    urlAr: `/p/${colour.id}`,
    brand: product.brand.name.en,
    brandAr: product.brand.name.ar,
    typeEn: hasNoType ? 'null' : product.typeName.en,
    typeAr: hasNoType ? '' : product.typeName.ar,
    colorVariantCode: isBroadleaf && !product.choices.includes('Color') ? '' : colour.id,
    concept: product.concept,
    categories: product.categories,
    price: price.was,
    salePrice: price.now,
    employeePrice: price.employee || null,
    ...badgeFields(product.badges),
  };
}
