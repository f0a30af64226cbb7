import type { CatalogueProduct, VariantRecord } from './variants/CatalogueProduct';

/** A part of a product's technical sheet. */
export interface AttributeGroup {
  /** A fixed name that isn't shown. The page looks for "warrantyCare" and "Material". */
  groupName: string;
  groupDisplayName: string;
  style: 'TABLE' | 'VERTICAL' | 'TEXT';
  attributeDetails?: Partial<Record<string, { nameLabel?: string; value?: unknown }>>;
}

export interface AttributeRow {
  key: string;
  name: string;
  value: string;
}

interface CareInstruction {
  /** Address of the picture. */
  url?: string;
  value: string;
}

interface Breadcrumb {
  id: string;
  label: string;
  uri?: string;
}

/** Fields that a variant may have, too. */
export interface ArticleFields {
  description?: string;
  productAttributeDetails?: AttributeGroup[];
  /** The maker's number. */
  externalId?: string;
  /** Price for paying members. */
  crestlePriceInfo?: { amount?: number };
}

/** The fields of a catalogue product that the page shows. All may be missing. */
export interface ProductFields extends ArticleFields {
  brand?: { value?: string; displayValue?: string };
  breadcrumbs?: Breadcrumb[];
  /** Codes of its categories. */
  parentCategories?: string[];
  careInstructions?: CareInstruction[];
  /** Measurements as a list. */
  productDimensionDetails?: string;
  returnable?: boolean;
  conceptDelivery?: boolean;
  vendorSourced?: boolean;
  vendorRef?: string;
  vendorType?: string;
  vendorName?: string;
  codCategoryRestricted?: boolean;
  ProductUSPMessage?: { assemblyProvided?: boolean; warranty?: string };
  dynamicContentSupplier?: string;
  /** Labels, read by `readTags`. */
  advancedTags?: unknown;
  sizeGuideTemplateId?: string;
  attributes?: Partial<Record<string, { value?: unknown }>>;
}

/** A text or sheet that variants have describes one of them in the product, so it isn't shown for the others. */
export function articleFieldsOf(product: CatalogueProduct, variant?: VariantRecord): ArticleFields {
  const withOwn = (field: keyof ArticleFields): ArticleFields =>
    variant && product.variants?.some((each) => each[field]) ? variant : product;
  return {
    description: withOwn('description').description,
    productAttributeDetails: withOwn('productAttributeDetails').productAttributeDetails,
    externalId: variant?.externalId ?? product.externalId,
  };
}

const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

export const rowsOf = ({ attributeDetails = {} }: AttributeGroup): AttributeRow[] =>
  Object.entries(attributeDetails).flatMap(([key, row]) => {
    const value = textOf(row?.value);
    return value ? [{ key, name: row?.nameLabel ?? '', value }] : [];
  });

/** Material of the product. */
export const compositionOf = ({ productAttributeDetails = [] }: ArticleFields): string => {
  const group = productAttributeDetails.find(({ groupDisplayName, groupName }) =>
    [groupDisplayName, groupName].includes('Material'),
  );
  const value = group?.attributeDetails?.materialComposition?.value;
  return typeof value === 'string' ? value : '';
};
