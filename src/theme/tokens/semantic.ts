import type { TokenColours } from './palettes';

/**
 * Purpose of each colour. Texts take steps with a contrast of at least 4.5 on white and on the pale grounds of the
 * same set. The main button has the brand's colour, unless another one is given.
 */
export function semanticToken({ primary, neutrals, green, red, orange }: TokenColours, cta = primary.main) {
  const brand = primary.main;
  return {
    colors: {
      background: {
        default: neutrals[0],
        subtle: neutrals[200],
        sunken: neutrals[200],
        selected: brand,
        inverse: neutrals[1000],
        brand: { default: brand, inverse: primary[1000] },
        cta: { default: cta },
        success: { default: green[100] },
      },
      text: {
        default: neutrals[1000],
        subtle: neutrals[800],
        subtler: neutrals[700],
        inverse: neutrals[0],
        deliveryPromise: green[800],
        brand: { default: brand, subtle: primary[900] },
        success: { default: green[800] },
        error: { default: red[800] },
        highlight: { default: orange[800] },
      },
      border: {
        default: neutrals[300],
        bold: neutrals[900],
        brand: { default: brand, subtle: primary[300] },
        error: { default: red[700] },
      },
      icon: { subtlest: neutrals[600], inverse: neutrals[0] },
    },
  };
}

export type SemanticToken = ReturnType<typeof semanticToken>;
