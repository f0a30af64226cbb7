/*
 * Builds the nested colour sets, by section of the app, that getFallBackColor picks from by theme
 * id. Most concepts pass their primary colour and a few tints through conceptColours, then add or
 * replace single entries by spreading. Voltari and legacy are written out by hand and have fewer
 * entries. Spreads are shallow, so a section that gets an additional key must first spread its old
 * content, or the rest of it is lost.
 */
import { assemblyNote, type ColourSet, edge, fill, ground, text } from './ColourSet';

/** Colours that don't follow from a concept's primary colour. */
interface Tints {
  /**
   * Ends up in three places of the common section: lighterPrimaryColor, the tint in filterRevamp,
   * and storeStockFeatureColor.
   */
  light: string;
  /**
   * Both end up in the checkout section, as plain strings and not as styles.
   */
  freeShipping: { track: string; value: string };
  /** Ticks, claimed offers and delivery marks: green, or the concept's own colour. */
  done: { icon: string; offer: string; tick: string; delivery: string };
  /**
   * Used for defaultAddressColor alone. It is separate from the primary colour because razzel,
   * whose primary is black, has a blue here.
   */
  address: string;
}

/**
 * Makes new objects at each call, so onBoarding, discovery and checkout don't share theirs. Only
 * the first button and text follow the concept; the secondary ones are '#242428' throughout.
 */
const calls = (primary: string) => ({
  ctaButton: fill(primary),
  ctaButtonSecondary: fill('#242428'),
  ctaText: text(primary),
  ctaTextSecondary: text('#242428'),
});

/**
 * The return type is inferred on purpose of the code below: in a ColourSet each section is
 * optional and its keys are unknown, while here korvi.discovery or zento.checkout can be spread
 * and taken apart with their keys checked.
 */
const conceptColours = (primary: string, { light, freeShipping, done, address }: Tints) => ({
  onBoarding: calls(primary),
  discovery: {
    ...calls(primary),
    subnavHeaderContainerColor: '#FFFFFF',
    searchFacetOptionContainer: '#FFFFFF',
    searchFacetOptionBorder: '#F4F4F4',
  },
  checkout: {
    ...calls(primary),
    ctaGhost: edge(primary),
    radioButton: ground(primary),
    radioButtonBorder: edge(primary),
    ctaIconColor: text(done.icon),
    offerClaimedTextColor: text(done.offer),
    areaSelection: fill(primary),
    freeShippingProgressColor: freeShipping.track,
    freeShippingCartValueColor: freeShipping.value,
    ctaCSPOfferText: text('#1CAC48'),
    ctaCSPDescriptionText: text('#242428'),
    ctaCSPText: text(primary),
  },
  common: {
    statusBarColor: '#FFFFFF',
    navBarTextColor: '#000000',
    primaryColor: primary,
    splashScreenBackground: '#FFFFFF',
    wishListTintColor: primary,
    whishlistToastColor: '#24988b',
    radioButton: ground(primary),
    radioButtonBorder: edge(primary),
    tickIconColor: done.tick,
    secondaryColor: '#1CAC48',
    gdmsIndicatorContainerColor: done.delivery,
    iosSliderColor: primary,
    checkIconColor: primary,
    lighterPrimaryColor: light,
    freeAssemblyTitleColor: primary,
    areaSelectionFeatureColor: primary,
    filterRevamp: { backgroundColor: primary, lightPrimaryColor: light },
    scanFeatureColor: primary,
    storeStockFeatureColor: light,
    defaultAddressColor: address,
    discountCalloutText: '#000000',
  },
  myAccount: { signUpSignInButton: '#c19f63', subnavHeaderContainerColor: '#FFFFFF' },
});

/**
 * Four slightly different greens, one for each use, so they can't be merged into one value without
 * changing how something looks.
 */
const greenDone = { icon: '#39B56D', offer: '#1CAC48', tick: '#46B275', delivery: '#19AC48' };
/**
 * For concepts that show success in their own colour: ownDone('#4E58A9') puts that one value in
 * all four places.
 */
const ownDone = (primary: string) => ({ icon: primary, offer: primary, tick: primary, delivery: primary });

/**
 * Adds the assembly note to the common section and leaves its argument as it was. If there is no
 * common section, the inner spread adds nothing and the note becomes its only entry.
 */
const withAssembly = (components: ColourSet['components']): ColourSet => ({
  components: { ...components, common: { ...components.common, selfAssembly: assemblyNote } },
});

/**
 * Kept in a constant of its own because the next step needs its discovery section again.
 */
const korvi = conceptColours('#A8312A', {
  light: '#E7AFAD',
  freeShipping: { track: '#D8F4E3', value: '#A8312A' },
  done: greenDone,
  address: '#A8312A',
});

/**
 * Spreading korvi.discovery keeps the buttons and search colours; a bare { basketColor } would
 * replace the whole section.
 */
const kv_color = withAssembly({ ...korvi, discovery: { ...korvi.discovery, basketColor: 'red' } });

const tillo = conceptColours('#4E58A9', {
  light: '#ddf4fa',
  freeShipping: { track: '#dcdeee', value: '#4E58A9' },
  done: ownDone('#4E58A9'),
  address: '#4E58A9',
});

/**
 * Adds the tab colour in the same way as korvi's basket colour, with the old section spread first.
 */
const tl_color = withAssembly({
  ...tillo,
  discovery: { ...tillo.discovery, tabActiveTintColor: '#4E58A9' },
});

const pw_color = withAssembly(
  conceptColours('#006F2D', {
    light: '#BEDCCA',
    freeShipping: { track: '#cce2d5', value: '#006F2D' },
    done: greenDone,
    address: '#006F2D',
  }),
);

const dv_color = withAssembly(
  conceptColours('#28686D', {
    light: '#C1D9DC',
    freeShipping: { track: '#C1D9DC', value: '#28686D' },
    done: ownDone('#28686D'),
    address: '#28686D',
  }),
);

/**
 * Black as the primary colour, with green for free shipping. The tick is overridden after the
 * spread, so it is black instead of '#46B275', while the icon, offer and delivery marks stay
 * green.
 */
const razzel = conceptColours('#000000', {
  light: '#ddf4fa',
  freeShipping: { track: '#cce2d5', value: '#006F2D' },
  done: { ...greenDone, tick: '#000000' },
  address: '#1EB9E3',
});

/**
 * Doesn't go through withAssembly, so this set has no selfAssembly entry.
 */
const rz_color: ColourSet = {
  components: { ...razzel, common: { ...razzel.common, clickableTextColor: '#006F2D' } },
};

const zento = conceptColours('#303AB2', {
  light: '#D6D8F0',
  freeShipping: { track: '#D6D8F0', value: '#303AB2' },
  done: greenDone,
  address: '#303AB2',
});
/**
 * Picking these keys out by name leaves zentoCheckout with everything else. Zento's set then lacks
 * the keys altogether, which differs from having them with the value undefined.
 */
const { ctaCSPOfferText, ctaCSPDescriptionText, ctaCSPText, ...zentoCheckout } = zento.checkout;
/**
 * Leaves out the callout's colour in the same way.
 */
const { discountCalloutText, ...zentoCommon } = zento.common;

/**
 * The shared sections are spread first and the entries after them win: iosSliderColor starts as
 * '#303AB2' and ends as '#40b1dd'. The filterRevamp object is replaced as a whole, so both of its
 * colours have to be given. The myAccount section is written out in full and takes nothing from
 * conceptColours.
 */
const zento_color: ColourSet = {
  components: {
    onBoarding: zento.onBoarding,
    discovery: {
      ...zento.discovery,
      shareIcon: '#000000',
      basketColor: 'blue',
      searchFacetOptionText: '#242428',
      paginationDot: '#FFFFFF',
      tabActiveTintColor: '#303AB2',
      searchFacetOptionFilterIcon: '#000000',
    },
    checkout: { ...zentoCheckout, ctaTextBlack: text('#000000'), ctaBorderGreen: edge('#39B56D') },
    common: {
      ...zentoCommon,
      splashScreenBackground: '#BA7D4E',
      splashScreenBackgroundAndroid: '#CE9B62',
      splashScreenIndicator: '#000000',
      backArrowColor: '#000000',
      commonPrimaryColor: text('#303AB2'),
      CTAOutline: { ...fill('#FFFFFF', '#303AB2'), ...edge('#303AB2') },
      addWishListTintColor: '#242428',
      ctcTintColor: '#303AB2',
      iosSliderColor: '#40b1dd',
      checkIconColor: '#48B5E7',
      lighterPrimaryColor: '#ddf4fa',
      freeAssemblyTitleColor: '#1eb9e3',
      filterRevamp: { backgroundColor: '#1FB9E3', lightPrimaryColor: '#D6D8F0' },
      primaryBorderColor: '#303AB2',
    },
    myList: { navCreateList: '#303AB2' },
    myAccount: {
      signUpSignInButton: '#c19f63',
      signInScreenTitleColor: '#242428',
      subnavHeaderContainerColor: '#FFFFFF',
      ctaButton: { ...fill('#000000', '#FFFFFF'), borderRadius: 8 },
      statusBarColor: '#FAFAFA',
      ctaText: text('#FFFFFF'),
      ctaGhost: { ...edge('#000000'), borderRadius: 8 },
      ctaGhostText: text('#000000'),
    },
    payment: { cardUiBackground: '#FFFFFF' },
    titleStyle: { color: '#1FB9E3' },
    basketScreen: { titleColor: '#242428' },
  },
};

/** The one dark shop. */
const voltari_color: ColourSet = {
  components: {
    onBoarding: {
      ctaButton: fill('#1FB9E3'),
      ctaText: text('#303AB2'),
      ctaTextSecondary: text('#242428'),
    },
    discovery: {
      ctaButton: fill('#be371d'),
      shareIcon: '#FFFFFF',
      basketColor: 'red',
      subnavHeaderContainerColor: '#000000',
      searchFacetOptionContainer: '#000000',
      searchFacetOptionText: '#FFFFFF',
      searchFacetOptionBorder: '#232323',
      paginationDot: '#000000',
      tabActiveTintColor: '#000000',
      searchFacetOptionFilterIcon: '#FFFFFF',
    },
    checkout: {
      ctaButton: fill('#be371d'),
      ctaGhost: edge('#be371d'),
      ctaText: text('#be371d'),
      ctaTextBlack: text('#000000'),
      radioButton: ground('#be371d'),
      radioButtonBorder: edge('#1FB9E3'),
      ctaIconColor: text('#39B56D'),
    },
    common: {
      statusBarColor: '#000000',
      navBarTextColor: '#FFFFFF',
      primaryColor: '#be371d',
      splashScreenBackground: '#000000',
      splashScreenIndicator: '#FFFFFF',
      backArrowColor: '#FFFFFF',
      wishListTintColor: '#be371d',
    },
    myList: { navCreateList: '#FFFFFF' },
    myAccount: {
      signUpSignInButton: '#be371d',
      signInScreenTitleColor: '#FFFFFF',
      subnavHeaderContainerColor: '#000000',
      closeButtonColor: '#be371d',
      ctaButton: { ...fill('#be371d', '#FFFFFF'), borderRadius: 2 },
    },
    payment: { cardUiBackground: '#FFFFFF' },
    titleStyle: { color: '#D15451' },
    basketScreen: { titleColor: '#FFFFFF' },
  },
};

/**
 * The smallest set. The common section is empty but present, so looking up a colour in it gives
 * undefined instead of throwing.
 */
const legacy_color: ColourSet = {
  components: {
    onBoarding: { ctaButton: fill('#1FB9E3') },
    discovery: { ctaButton: fill('#1FB9E3') },
    checkout: {
      ctaButton: fill('#1FB9E3'),
      ctaGhost: edge('#1FB9E3'),
      ctaText: text('#1FB9E3'),
      radioButton: ground('#1FB9E3'),
      radioButtonBorder: edge('#1FB9E3'),
      ctaIconColor: text('#39B56D'),
    },
    common: {},
  },
};

/**
 * The type promises a set for any string, though only these keys exist. Lookups should go through
 * pick in fallbacks.ts, which falls back to legacy: 'ob_theme', for example, has no entry here.
 */
export const colourSets: Record<string, ColourSet> & { legacy: ColourSet } = {
  voltari_theme: voltari_color,
  zento_theme: zento_color,
  dv_theme: dv_color,
  kv_theme: kv_color,
  pw_theme: pw_color,
  tl_theme: tl_color,
  rz_theme: rz_color,
  legacy: legacy_color,
};
