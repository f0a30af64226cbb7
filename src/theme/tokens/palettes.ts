/** The steps that the tokens take from each ramp, from pale (0) to deep (1000). */
export interface TokenColours {
  /** The main step carries white texts. */
  primary: Record<300 | 'main' | 900 | 1000, string>;
  /**
   * Step 100 becomes the success background, 800 the texts for success and delivery promises.
   */
  green: Record<100 | 800, string>;
  /**
   * Step 700 draws the error border, 800 the error text.
   */
  red: Record<700 | 800, string>;
  orange: Record<800, string>;
  /**
   * Step 0 is both the default background and the inverse colour of texts and icons, so it has to
   * contrast with the dark steps.
   */
  neutrals: Record<0 | 200 | 300 | 600 | 700 | 800 | 900 | 1000, string>;
}

/**
 * With satisfies, the three ramps stay known as present, so spreading them fills required keys of
 * TokenColours. A Partial annotation would make them optional, and the palettes below would no
 * longer compile.
 */
const shared = {
  green: {
    100: '#E7F8EC',
    800: '#166E31',
  },
  red: {
    700: '#CF383D',
    800: '#BE141A',
  },
  orange: {
    800: '#9A470E',
  },
} satisfies Partial<TokenColours>;

/**
 * Shared by reference, also with lgcyColors by way of tlColors, so a new grey here changes several
 * concepts at once.
 */
const coolGrey: TokenColours['neutrals'] = {
  0: '#ffffff',
  200: '#F2F4F8',
  300: '#DDE1E6',
  600: '#878D96',
  700: '#697077',
  800: '#4D5358',
  900: '#343A3F',
  1000: '#21272A',
};

/**
 * The main button doesn't take its colour from primary here: the table of token sets passes
 * neutrals[1000] for it.
 */
export const zqColors: TokenColours = {
  ...shared,
  primary: {
    300: '#EAD0B7',
    main: '#926846',
    900: '#634630',
    1000: '#493423',
  },
  neutrals: {
    0: '#ffffff',
    200: '#E5E5E5',
    300: '#D5D5D5',
    600: '#747474',
    700: '#595959',
    800: '#3E3E3E',
    900: '#212121',
    1000: '#111111',
  },
};

export const pwColors: TokenColours = {
  ...shared,
  primary: {
    300: '#BEDCCA',
    main: '#006F2D',
    900: '#005924',
    1000: '#00421B',
  },
  neutrals: coolGrey,
};

export const dvColors: TokenColours = {
  ...shared,
  primary: {
    300: '#C1D9DC',
    main: '#28686D',
    900: '#205457',
    1000: '#183E40',
  },
  neutrals: coolGrey,
};

/**
 * Also the base of lgcyColors, which replaces only the primary ramp; other changes here reach the
 * concepts on the legacy colours too.
 */
export const tlColors: TokenColours = {
  ...shared,
  primary: {
    300: '#D0D3EE',
    main: '#4E58A9',
    900: '#3E4788',
    1000: '#2E3464',
  },
  neutrals: coolGrey,
};

export const kvColors: TokenColours = {
  ...shared,
  primary: {
    300: '#F0CDCB',
    main: '#A8312A',
    900: '#8A2823',
    1000: '#621C19',
  },
  neutrals: coolGrey,
};

/**
 * Main is already black, so the brand background and its inverse come out the same, and 900 is
 * lighter than main instead of darker.
 */
export const rzColors: TokenColours = {
  ...shared,
  primary: {
    300: '#C1C7CD',
    900: '#21272A',
    main: '#000000',
    1000: '#000000',
  },
  neutrals: coolGrey,
};

/**
 * Doesn't spread the shared ramps, so edits to those have no effect on this palette.
 */
export const tlnewColors: TokenColours = {
  primary: {
    300: '#F0C6FF',
    main: '#7435B7',
    900: '#3B1C64',
    1000: '#211137',
  },
  green: {
    100: '#EFFBE5',
    800: '#3F5307',
  },
  red: {
    700: '#C43425',
    800: '#BA2A17',
  },
  orange: {
    800: '#874200',
  },
  neutrals: {
    0: '#ffffff',
    200: '#F2F1F6',
    300: '#DEDCE5',
    600: '#77728B',
    700: '#655F74',
    800: '#4C4858',
    900: '#35323E',
    1000: '#211F28',
  },
};

/** The blue that the apps shared before concepts had their own colours. */
export const lgcyColors: TokenColours = {
  ...tlColors,
  primary: {
    300: '#C0ECFF',
    main: '#126E75',
    900: '#0E5660',
    1000: '#0A3F47',
  },
};
