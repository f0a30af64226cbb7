/**
 * Named colours of both roots, by purpose. Those for texts have a contrast of at least 4.5 on white, which tests
 * check.
 */
const texts = {
  jaguar: '#1D2027',
  black: '#000000',
  black1: '#14161B',
  black2: '#2A2D35',
  greyCore: '#4B515D',
  mediumGray: '#4A505C',
  slateGray: '#565E6C',
  gray: '#5D6370',
  grey: '#626976',
  mediumGrey: '#5B616E',
  mediumGrey2: '#636A77',
  darkgray: '#69707D',
  darkGray: '#6F7582',
  coolGray: '#6B7280',
  accordArrowColor: '#5D6370',
  purpleBrown: '#4A2E2B',
} as const;

const backgrounds = {
  white: '#FFFFFF',
  screenBackgroundColor: '#F6F7F9',
  snow: '#F7F8FA',
  snowGray: '#F8F9FA',
  whiteSmoke: '#F4F5F7',
  whiteSmokeDarker: '#EEF0F3',
  grayWhisper: '#F0F1F3',
  backgroundGrey: '#F1F3F6',
  ghost: '#F8F8FB',
  saltPan: '#EDF1F0',
  harp: '#E9F4EE',
  lightCream: '#FFF9EE',
  beigeThree: '#FBF6EA',
  roseWhite: '#FDF0F1',
  lightYellow: '#FFF3C9',
  yellowLight: '#FFF8DE',
  whitishYellow: '#FFF4E5',
  whitishBlue: '#E8F0FE',
  whitishSkyBlue: '#E6F5FD',
  skeletonBg: '#ECEEF1',
  skeletonFg: '#F8F9FA',
  quarternary: '#EEF1F4',
} as const;

const lines = {
  lightGray: '#DFE2E7',
  lightgray: '#878F9C',
  lightGrayTwo: '#8A919D',
  lightestGray: '#EEF0F2',
  veryLightGray: '#E8EAED',
  brightGray: '#E9EBEE',
  paleGray: '#DDE1E6',
  greyShade10: '#DDE0E5',
  coolGrayTwo: '#BCC3CD',
  silver: '#C0C5CD',
  silverDark: '#868E9B',
  silverMist: '#D4D8DD',
} as const;

const veils = {
  transparent: 'transparent',
  black6: 'rgba(0,0,0,0.06)',
  black8: 'rgba(0,0,0,0.08)',
  blackShade70: 'rgba(29,32,39,0.7)',
  blackShadeWithOpacity: 'rgba(29,32,39,0.56)',
  transparentGray: 'rgba(20,22,27,0.5)',
  overlayGray: 'rgba(20,22,27,0.48)',
  white90: 'rgba(255,255,255,0.9)',
  whiteShadeWithOpacity: 'rgba(255,255,255,0.64)',
  freshGreenOverlay: '#E6F5EE',
  shadowColor: '#1D2027',
} as const;

const signals = {
  errorRed: '#C5283D',
  deepRed: '#C8202F',
  saleRed: '#C8102E',
  tomato: '#CC3329',
  salmon: '#CC4834',
  frenchRose: '#C42B5F',
  watermelon: '#D93A4E',
  blushPink: '#FBD9DC',
  blushBeige: '#FBE8CF',
  mintGreen: '#D3EFDF',
  green: '#0E7A43',
  darkSeaFoamGreen: '#0F7F54',
  jade: '#0B7A55',
  java: '#0B7C7C',
  emerald: '#117A48',
  lighterSage: '#C6D3CB',
  orange: '#AE500A',
  orangeColor: '#B85507',
  darkOrange: '#C24F0C',
  orangeYellow: '#F6B23C',
  yellowOrange: '#E89A12',
  casablanca: '#E9A23B',
  peachPuff: '#FFF0E2',
  goldenYellowTint: '#FFF6DC',
  goldenrod: '#8A6100',
  darkSaffron: '#9A6200',
  starRatingActive: '#F5A623',
} as const;

const accents = {
  blue: '#1F5FBF',
  lightBlue: '#E3F1FB',
  aquaTwo: '#0B7F9B',
  sapphire: '#303AB2',
  purple: '#7665A0',
  salePurple: '#7A3E9D',
  lighterPurple: '#E4E0EE',
  fuchsiaBlue: '#7057C6',
  fuchsiaRose: '#C2447E',
  zompCyan: '#2E8F83',
  badgeDefault: '#2A2D35',
  camel: '#B78B57',
} as const;

/** Facebook, the message network, Instagram: icon and background of the round links. */
const socialLinks = {
  lightBlueWhite: '#2F6BDE',
  skyBlue: '#1583C2',
  lightRed: '#CF3B52',
} as const;

/** Light texts are for gold and platinum cards, dark ones for the lower tiers and all other backgrounds. */
const loyalty = {
  ovantiPayYellow: '#E7B43C',
  gold: '#C79A3B',
  goldenYellow1: '#F2C55C',
  paleAmber: '#FBE3A6',
  accordionTextYellow: '#E3AE3A',
  goldGradient: ['#B9842B', '#E6BE63', '#B9842B'],
  memberBackground: '#F3F5F8',
  silverBackground: '#EBEEF4',
  goldBackground: '#FAF3E0',
  platinumBackground: '#E9EAF2',
  classicTierGradient: ['#F3F5F8', '#DCE1E9'],
  silverTierGradient: ['#E6EAF0', '#B9C1CE'],
  goldTierGradient: ['#8A6420', '#B4872F'],
  platinumTierGradient: ['#2D303A', '#666B7B'],
  classicBorderColor: '#CBD2DC',
  silverBorderColor: '#A5AEBD',
  goldBorderColor: '#C79A3B',
  platinumBorderColor: '#5B6070',
} as const;

export const palette = {
  ...texts,
  ...backgrounds,
  ...lines,
  ...veils,
  ...signals,
  ...accents,
  ...socialLinks,
  ...loyalty,
};
