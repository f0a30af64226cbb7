import {
  dvColors,
  kvColors,
  pwColors,
  rzColors,
  type TokenColours,
  tlColors,
  tlnewColors,
  zqColors,
} from './palettes';

interface Brand {
  /** Step of the primary ramp that carries white texts. */
  main: number;
  /** Ground of the button that leads on; the brand's colour where none is named. */
  cta?: string;
}

/**
 * Purpose of each colour. Texts take steps with a contrast of at least 4.5 on white and on the pale grounds of the
 * same set.
 */
function semantic(colours: TokenColours, { main, cta }: Brand) {
  const { primary, neutrals, green, yellow, red, orange, purple } = colours;
  const brand = primary[main];
  return {
    colors: {
      background: {
        default: neutrals[0],
        raised: neutrals[100],
        subtle: neutrals[200],
        subtler: neutrals[100],
        selected: brand,
        sunken: neutrals[200],
        inverse: neutrals[1000],
        disabled: neutrals[300],
        brand: { default: brand, subtle: primary[200], subtlest: primary[100], inverse: primary[1000] },
        cta: { default: cta ?? brand, subtle: primary[100] },
        success: { default: green[100], bold: green[700] },
        error: { default: red[100], bold: red[800] },
        warning: { default: yellow[100], bold: yellow[700] },
        info: { default: purple[100], bold: purple[700] },
        sale: { default: red[700], subtle: red[100] },
        highlight: { default: orange[100], bold: orange[700] },
      },
      text: {
        default: neutrals[1000],
        subtle: neutrals[800],
        subtler: neutrals[700],
        inverse: neutrals[0],
        disabled: neutrals[600],
        deliveryPromise: green[800],
        brand: { default: brand, subtle: primary[900], inverse: primary[100] },
        success: { default: green[800] },
        error: { default: red[800] },
        sale: { default: red[800] },
        warning: { default: yellow[800] },
        highlight: { default: orange[800] },
      },
      border: {
        default: neutrals[300],
        bold: neutrals[900],
        raised: neutrals[200],
        disabled: neutrals[200],
        brand: { default: brand, subtle: primary[300] },
        success: { default: green[600] },
        error: { default: red[700] },
      },
      icon: {
        default: neutrals[1000],
        subtle: neutrals[800],
        subtler: neutrals[700],
        subtlest: neutrals[600],
        inverse: neutrals[0],
        disabled: neutrals[400],
        rating: yellow[500],
        deliveryPromise: green[700],
        brand: { default: brand, subtle: primary[500] },
        success: { default: green[700] },
        error: { default: red[700] },
      },
    },
  };
}

export type SemanticToken = ReturnType<typeof semantic>;

export const ZQSemanticToken = semantic(zqColors, { main: 700, cta: zqColors.neutrals[1000] });
export const PWSemanticToken = semantic(pwColors, { main: 800 });
export const DVSemanticToken = semantic(dvColors, { main: 800 });
export const TLNEWSemanticToken = semantic(tlnewColors, { main: 700 });
export const TLSemanticToken = semantic(tlColors, { main: 800 });
export const KVSemanticToken = semantic(kvColors, { main: 800 });
export const RZSemanticToken = semantic(rzColors, { main: 1000 });
/** The blue that the apps shared before concepts had their own colours. */
export const LGCYSemanticToken = semantic({ ...tlColors, primary: tlnewColors.purple }, { main: 800 });
