/*
 * Builds the nested colour sets, by section of the app, that getFallBackColor picks from by theme
 * id. Blue building blocks (checkout, common, plain) are put together by spreading, and most
 * themes differ from them in few entries or none. Zento replaces chosen entries, while dv brings
 * its own value for every entry it has. Because blocks are shared by reference, a theme gets a
 * different colour through a new spread and not by changing a block.
 */
import { assemblyNote, type ColourSet, edge, fill, ground, text } from './ColourSet';

/** The buttons and texts that the first steps and the shop windows share. */
const calls = (primary: string, secondary: string) => ({
  ctaButton: fill(primary),
  ctaButtonSecondary: fill(secondary),
  ctaText: text(primary),
  ctaTextSecondary: text(secondary),
});

/**
 * The checkout section of every set here but zento's and dv's; zento spreads it and replaces some
 * entries.
 */
const checkout = {
  ...calls('#1FB9E3', '#242428'),
  ctaGhost: edge('#1FB9E3'),
  radioButton: ground('#1FB9E3'),
  radioButtonBorder: edge('#1FB9E3'),
  ctaIconColor: text('#39B56D'),
  offerClaimedTextColor: text('#1CAC48'),
  areaSelection: fill('#1FB9E3'),
  ctaCSPOfferText: text('#1CAC48'),
  ctaCSPDescriptionText: text('#242428'),
  ctaCSPText: text('#1EB9E3'),
};

/**
 * What legacy and the blue themes have in common. A key added here reaches both, through
 * legacy_color and commonOfThemes, but not dv.
 */
const common = {
  whishlistToastColor: '#24988b',
  tickIconColor: '#46B275',
  primaryColor: '#1FB9E3',
  secondaryColor: '#1CAC48',
  gdmsIndicatorContainerColor: '#19AC48',
  iosSliderColor: '#40b1dd',
  checkIconColor: '#48B5E7',
  lighterPrimaryColor: '#ddf4fa',
  freeAssemblyTitleColor: '#1eb9e3',
  filterRevamp: { backgroundColor: '#1FB9E3', lightPrimaryColor: '#ddf4fa' },
  scanFeatureColor: '#1EB9E3',
  discountCalloutText: '#000000',
};

/** Colours that the legacy design lacks. */
const commonOfThemes = {
  ...common,
  radioButton: ground('#1FB9E3'),
  radioButtonBorder: edge('#1FB9E3'),
  wishListTintColor: '#1EB9E3',
  areaSelectionFeatureColor: '#1EB9E3',
  storeStockFeatureColor: '#DDF4FA',
  defaultAddressColor: '#1EB9E3',
};

/**
 * One object serves as both onBoarding and discovery.
 */
const blueCalls = calls('#1FB9E3', '#242428');
/**
 * Lacks the common section, which each set adds for itself.
 */
const plain = { onBoarding: blueCalls, discovery: blueCalls, checkout };

/**
 * The plain blue look. The two names below refer to this same object, so a colour added here shows
 * in those themes as well; one that should differ needs a set of its own.
 */
const ob_color: ColourSet = { components: { ...plain, common: commonOfThemes } };
const fk_color = ob_color;
const rz_color = ob_color;

/**
 * The blue look plus the assembly note, shared with kv in the same way.
 */
const tl_color: ColourSet = {
  components: { ...plain, common: { ...commonOfThemes, selfAssembly: assemblyNote } },
};
const kv_color = tl_color;

/**
 * Like tl_color, with a colour for the vendor's name besides.
 */
const pw_color: ColourSet = {
  components: {
    ...plain,
    common: { ...commonOfThemes, selfAssembly: assemblyNote, vendorNameColor: '#1EB9E3' },
  },
};

/**
 * The second checkout key replaces the one from plain, so it spreads the blue section again before
 * its own entries. What isn't listed stays blue: ctaButton is still '#1FB9E3', while ctaCSPButton
 * becomes '#303AB2' for both background and border, with white text.
 */
const zento_color: ColourSet = {
  components: {
    ...plain,
    checkout: {
      ...checkout,
      areaSelection: fill('#303AB2'),
      ctaCSPOfferText: text('#46B275'),
      ctaCSPDescriptionText: text('#000000'),
      ctaCSPText: text('#303AB2'),
      ctaCSPButton: { ...fill('#303AB2'), ...edge('#303AB2') },
      ctaCSPGhost: edge('#303AB2'),
    },
    common: {
      ...commonOfThemes,
      radioButton: ground('#303AB2'),
      radioButtonBorder: edge('#303AB2'),
      wishListTintColor: '#303AB2',
      areaSelectionFeatureColor: '#303AB2',
      filterRevamp: { backgroundColor: '#303AB2', lightPrimaryColor: '#D6D8F0' },
      scanFeatureColor: '#303AB2',
      storeStockFeatureColor: '#D6D8F0',
      defaultAddressColor: '#303AB2',
    },
  },
};

/**
 * The second argument replaces the dark grey of the secondary button and text.
 */
const violetCalls = calls('#7665A0', '#4C868F');

/**
 * Spreads nothing from common or plain, so a key added to those blocks has to be added here by
 * hand. In checkout, ctaButton comes after the spread of violetCalls because it adds a border to
 * that button.
 */
const dv_color: ColourSet = {
  components: {
    onBoarding: violetCalls,
    discovery: violetCalls,
    checkout: {
      ...violetCalls,
      ctaButton: { ...fill('#7665A0'), ...edge('#7665A0') },
      ctaGhost: edge('#7665A0'),
      radioButton: ground('#7665A0'),
      radioButtonBorder: edge('#7665A0'),
      ctaIconColor: text('#7665A0'),
      offerClaimedTextColor: text('#4C868F'),
      areaSelection: fill('#7665A0'),
      ctaCSPOfferText: text('#19988B'),
      ctaCSPDescriptionText: text('#212121'),
      ctaCSPText: text('#7665A0'),
    },
    common: {
      whishlistToastColor: '#24988b',
      vendorNameColor: '#a49483',
      radioButton: ground('#7665A0'),
      radioButtonBorder: edge('#7665A0'),
      wishListTintColor: '#7665A0',
      tickIconColor: '#7665A0',
      primaryColor: '#7665A0',
      secondaryColor: '#4C868F',
      gdmsIndicatorContainerColor: '#7665A0',
      iosSliderColor: '#7665A0',
      checkIconColor: '#7665A0',
      lighterPrimaryColor: '#e4e0ee',
      freeAssemblyTitleColor: '#7665A0',
      areaSelectionFeatureColor: '#7665A0',
      filterRevamp: { backgroundColor: '#7665A0', lightPrimaryColor: '#e4e0ee' },
      selfAssembly: assemblyNote,
      scanFeatureColor: '#7665A0',
      discountCalloutText: '#000000',
      storeStockFeatureColor: '#E4E0EE',
      defaultAddressColor: '#7665A0',
    },
  },
};

/**
 * Takes common and not commonOfThemes, so keys such as storeStockFeatureColor are absent; the two
 * colours added here are red instead of blue.
 */
const legacy_color: ColourSet = {
  components: {
    ...plain,
    common: { ...common, wishListTintColor: '#F44863', areaSelectionFeatureColor: '#F44863' },
  },
};

export const colourSets: Record<string, ColourSet> & { legacy: ColourSet } = {
  pw_theme: pw_color,
  tl_theme: tl_color,
  kv_theme: kv_color,
  ob_theme: ob_color,
  fk_theme: fk_color,
  rz_theme: rz_color,
  zento_theme: zento_color,
  dv_theme: dv_color,
  legacy: legacy_color,
};
