import type { CatalogueProduct, VariantRecord } from './variants/CatalogueProduct';

/** A part of a product's technical sheet. */
export interface AttributeGroup {
  /** A fixed name that isn't shown. The page looks for "warrantyCare" and "Material". */
  groupName: string;
  groupDisplayName: string;
  style: 'TABLE' | 'VERTICAL' | 'TEXT';
  attributeDetails: Partial<Record<string, { nameLabel?: string; value?: unknown }>>;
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

/** The fields of a catalogue product that the page reads, without its variants. All may be missing. */
export interface SheetOfProduct {
  brand?: { value?: string; displayValue?: string };
  breadcrumbs?: Breadcrumb[];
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
  externalId?: string;
  advancedTags?: Badge[];
  productAttributeDetails?: AttributeGroup[];
  description?: string;
  attributes?: Partial<Record<string, { value?: unknown }>>;
}

export const sheetOf = (product: CatalogueProduct): SheetOfProduct => product as SheetOfProduct;

/** If variants have their own texts, the product's text describes another variant and isn't shown. */
export function articleSheetOf(
  product: CatalogueProduct,
  variant?: VariantRecord,
): Pick<SheetOfProduct, 'description' | 'productAttributeDetails' | 'externalId'> {
  const productSheet = sheetOf(product);
  const { description, productAttributeDetails, externalId } = (variant ?? product) as SheetOfProduct;
  const areVariantsDescribed = product.variants?.some((each) => (each as SheetOfProduct).description);
  return {
    description: areVariantsDescribed ? description : productSheet.description,
    productAttributeDetails,
    externalId: externalId ?? productSheet.externalId,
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
export const compositionOf = ({ productAttributeDetails = [] }: SheetOfProduct): string => {
  const group = productAttributeDetails.find(({ groupDisplayName, groupName }) =>
    [groupDisplayName, groupName].includes('Material'),
  );
  const value = group?.attributeDetails.materialComposition?.value;
  return typeof value === 'string' ? value : '';
};
