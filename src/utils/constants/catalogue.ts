export const ProductType = { BUNDLE: 'BUNDLE', STANDARD: 'STANDARD', VARIANT: 'VARIANT' } as const;

export const InventoryType = {
  CONCEPT_DELIVERY: 'CONCEPT_DELIVERY',
  VIRTUAL: 'VIRTUAL',
} as const;

/** Attributes in which a Broadleaf product's variants differ. */
export const VariantAttribute = {
  Color: 'Color',
  Size: 'Size',
  Theme: 'Theme',
} as const;

/** The call from which a product page's data comes. */
export const IPDPDataSource = { DYNAMIC: 'DYNAMIC', STATIC: 'STATIC' } as const;
