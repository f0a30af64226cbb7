/*
 * Reads a product as the engine describes it and rewrites it as the JSON from which a rail product
 * is read. The getters for prices, pictures and badges each derive one part from the flat fields,
 * and cmsProductRail puts the parts together. Language and currency come from the configuration at
 * each access, so the same object gives other texts once the language has changed.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { any, type Field, model, text, texts } from '@/models/model';
import type { BackEndBadge } from '@/models/RailProduct';
import { isHybris } from '@/root';
import { isVideo } from '@/utils/isVideo';
import { type Amount, priceWithIsoCode, readAmount } from '@/utils/money';

const SLOTS = [1, 2, 3, 4] as const;
const LANGUAGES = ['En', 'Ar'] as const;
const BADGE_FACTS = ['Title', 'Visible', 'Position', 'Code', 'CssStyle'] as const;

type Slot = (typeof SLOTS)[number];
/**
 * The parts must stand in the same order as in the keys of badgeFields, whose cast keeps the
 * compiler from noticing a difference. Five facts, four slots and two languages make 40 names,
 * such as badgePosition2Ar.
 */
type BadgeField = `badge${(typeof BADGE_FACTS)[number]}${Slot}${(typeof LANGUAGES)[number]}`;

/** `badgeTitle1En` and its like: the engine's catalogue has no lists. */
const badgeFields = Object.fromEntries(
  SLOTS.flatMap((slot) =>
    LANGUAGES.flatMap((language) =>
      BADGE_FACTS.map((fact) => [`badge${fact}${slot}${language}`, text()] as const),
    ),
  ),
) as Record<BadgeField, Field<string>>;

const priceRecord = (value: number) => {
  const currencyIso = ConfigHelper.getISOCurrencyCode();
  return { currencyIso, formattedValue: priceWithIsoCode(value, currencyIso), value };
};

/** A recommended product, with the attributes of the engine's own catalogue. */
export class MonetateProduct extends model('MonetateProduct', {
  /** The product code in Hybris, the SKU in Broadleaf. */
  id: text(),
  productContextId: text(),
  itemGroupId: text(),
  nameEn: text(),
  nameAr: text(),
  link: text(),
  urlAr: text(),
  brand: text(),
  brandAr: text(),
  typeEn: text(),
  typeAr: text(),
  colorVariantCode: text(),
  /** Hybris has only the colour's picture. */
  imageLink: text().or('colorVariantCodeImage'),
  /** Addresses in one text. */
  galleryImages: text(),
  concept: text(),
  categories: texts(),
  price: any<Amount>(),
  salePrice: any<Amount>(),
  employeePrice: any<Amount>(),
  ...badgeFields,
}) {
  /**
   * A sale price of 0 counts as none, and without either price the result is 0. A sale price above
   * the price still wins: 10 against 8 gives 10.
   */
  private get currentPrice(): number {
    return readAmount(this.salePrice) || readAmount(this.price) || 0;
  }
  get productPrice() {
    return priceRecord(this.currentPrice);
  }
  /** Earlier price; nothing when it was not higher. */
  get productWasPrice() {
    // With price 100 and sale price 80 this gives 100. With price 50 alone both amounts are 50, so
    // there is no earlier price.
    const wasPrice = readAmount(this.price) ?? 0;
    return wasPrice > this.currentPrice ? priceRecord(wasPrice) : undefined;
  }
  get productEmployeePrice() {
    const employeePrice = readAmount(this.employeePrice);
    return employeePrice ? priceRecord(employeePrice) : undefined;
  }

  get images(): { url: string }[] {
    // The main picture stays first. Trimming comes before the filter, so pieces of mere spaces are
    // dropped along with empty ones.
    return [this.imageLink, ...this.galleryImages.split(/[|,]/)]
      .map((url) => url.trim())
      .filter((url) => url && !isVideo(url))
      .map((url) => ({ url }));
  }

  private badgeOf(slot: Slot): BackEndBadge | undefined {
    // Any language but English takes the Arabic fields. Unlike names, badges don't fall back to
    // the other language.
    const language = ConfigHelper.getLanguage() === 'en' ? 'En' : 'Ar';
    const title = this[`badgeTitle${slot}${language}`];
    if (!title) return undefined;
    // A badge that isn't marked exactly "true" is still returned, with visible set to false.
    return {
      position: this[`badgePosition${slot}${language}`],
      visible: this[`badgeVisible${slot}${language}`] === 'true',
      badges: {
        code: this[`badgeCode${slot}${language}`],
        cssStyle: this[`badgeCssStyle${slot}${language}`],
        title,
      },
    };
  }
  /**
   * Keeps the order of the slots; those without a title leave no gap.
   */
  get badges(): BackEndBadge[] {
    return SLOTS.map((slot) => this.badgeOf(slot)).filter((badge) => badge !== undefined);
  }

  /** The JSON of the rail product, in the shopper's language. */
  get cmsProductRail(): Record<string, unknown> {
    const isEnglish = ConfigHelper.getLanguage() === 'en';
    // New articles are often translated later.
    const inLanguage = (en: string, ar: string) => (isEnglish ? en || ar : ar || en);
    // Outside Hybris the id is the SKU, so it goes into sku and the code comes from
    // productContextId.
    return {
      baseProductPK: this.itemGroupId,
      name: inLanguage(this.nameEn, this.nameAr),
      code: isHybris ? this.id : this.productContextId,
      url: inLanguage(this.link, this.urlAr),
      images: this.images,
      colorVariantCode: this.colorVariantCode,
      brand: { name: inLanguage(this.brand, this.brandAr) },
      concept: { code: this.concept, name: this.concept },
      price: this.productPrice,
      basePrice: this.productWasPrice,
      employeePrice: this.productEmployeePrice,
      categories: this.categories.map((code) => ({ code })),
      badges: this.badges,
      ...(!isHybris && { sku: this.id }),
      typeEn: this.typeEn,
      typeAr: this.typeAr,
    };
  }
}
