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

interface Badge {
  code?: string;
  name: string;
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
  advancedTags?: Badge[];
  sizeGuideTemplateId?: string;
  attributes?: Partial<Record<string, { value?: unknown }>>;
}

/** If variants have their own texts, the product's text describes another variant and isn't shown. */
export function articleFieldsOf(product: CatalogueProduct, variant?: VariantRecord): ArticleFields {
  const { description, productAttributeDetails, externalId } = variant ?? product;
  const areVariantsDescribed = product.variants?.some((each) => each.description);
  return {
    description: areVariantsDescribed ? description : product.description,
    productAttributeDetails,
    externalId: externalId ?? product.externalId,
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
