/** From pale to deep. */
type Ramp = Readonly<Record<number, string>>;

export interface TokenColours {
  primary: Ramp;
  green: Ramp;
  red: Ramp;
  orange: Ramp;
  neutrals: Ramp;
}

const shared = {
  green: {
    100: '#E7F8EC',
    200: '#DAF4E2',
    300: '#A1E4B5',
    400: '#65D286',
    500: '#26BD54',
    600: '#20A047',
    700: '#1A823A',
    800: '#166E31',
    900: '#125827',
    1000: '#0D411D',
  },
  red: {
    100: '#FCF2F2',
    200: '#FAEAEB',
    300: '#F3CBCD',
    400: '#EBADAF',
    500: '#E48D90',
    600: '#DB676B',
    700: '#CF383D',
    800: '#BE141A',
    900: '#9A1015',
    1000: '#730C10',
  },
  orange: {
    100: '#FEF2E8',
    200: '#FEEADC',
    300: '#FDCBA8',
    400: '#FBAA72',
    500: '#FA8635',
    600: '#E06814',
    700: '#B75410',
    800: '#9A470E',
    900: '#7C390B',
    1000: '#5C2A08',
  },
} satisfies Partial<TokenColours>;

const coolGrey: Ramp = {
  0: '#ffffff',
  100: '#FAFAFA',
  200: '#F2F4F8',
  300: '#DDE1E6',
  400: '#C1C7CD',
  500: '#A2A9B0',
  600: '#878D96',
  700: '#697077',
  800: '#4D5358',
  900: '#343A3F',
  1000: '#21272A',
  1100: '#000000',
};

export const zqColors: TokenColours = {
  ...shared,
  primary: {
    100: '#FCF9F6',
    200: '#F6ECE2',
    300: '#EAD0B7',
    400: '#DEB58E',
    500: '#D29965',
    600: '#B28155',
    700: '#926846',
    800: '#7B583B',
    900: '#634630',
    1000: '#493423',
  },
  neutrals: {
    0: '#ffffff',
    100: '#F6F6F6',
    200: '#E5E5E5',
    300: '#D5D5D5',
    400: '#B3B3B3',
    500: '#8B8B8B',
    600: '#747474',
    700: '#595959',
    800: '#3E3E3E',
    900: '#212121',
    1000: '#111111',
    1100: '#000000',
  },
};

export const pwColors: TokenColours = {
  ...shared,
  primary: {
    100: '#EEF6F2',
    200: '#E5F1EA',
    300: '#BEDCCA',
    400: '#99C7AC',
    500: '#73B28D',
    600: '#489B6A',
    700: '#1A8145',
    800: '#006F2D',
    900: '#005924',
    1000: '#00421B',
  },
  neutrals: coolGrey,
};

export const dvColors: TokenColours = {
  ...shared,
  primary: {
    100: '#EEF5F6',
    200: '#E5F0F1',
    300: '#C1D9DC',
    400: '#9DC4C8',
    500: '#79AEB3',
    600: '#51959C',
    700: '#2F7B82',
    800: '#28686D',
    900: '#205457',
    1000: '#183E40',
  },
  neutrals: coolGrey,
};

export const tlColors: TokenColours = {
  ...shared,
  primary: {
    100: '#F2F4FA',
    200: '#ECEDF8',
    300: '#D0D3EE',
    400: '#B5BAE5',
    500: '#9AA1DB',
    600: '#7C85D0',
    700: '#5D69C5',
    800: '#4E58A9',
    900: '#3E4788',
    1000: '#2E3464',
  },
  neutrals: coolGrey,
};

export const kvColors: TokenColours = {
  ...shared,
  primary: {
    100: '#FBF2F2',
    200: '#F9EAEA',
    300: '#F0CDCB',
    400: '#E7AFAD',
    500: '#DD918D',
    600: '#D06661',
    700: '#C23831',
    800: '#A8312A',
    900: '#8A2823',
    1000: '#621C19',
  },
  neutrals: coolGrey,
};

export const rzColors: TokenColours = {
  ...shared,
  primary: {
    100: '#E8EAEF',
    200: '#DDE1E6',
    300: '#C1C7CD',
    400: '#A2A9B0',
    500: '#878D96',
    600: '#697077',
    700: '#4D5358',
    800: '#343A3F',
    900: '#21272A',
    1000: '#000000',
  },
  neutrals: coolGrey,
};

export const tlnewColors: TokenColours = {
  primary: {
    50: '#FCF7FF',
    100: '#F9EDFF',
    200: '#F5DAFF',
    300: '#F0C6FF',
    400: '#DC9CFF',
    500: '#C873FF',
    600: '#9C4CE0',
    700: '#7435B7',
    800: '#562890',
    900: '#3B1C64',
    1000: '#211137',
  },
  green: {
    100: '#EFFBE5',
    200: '#DCF7C8',
    300: '#C4F4AB',
    400: '#A0E16E',
    500: '#79CC29',
    600: '#4C8216',
    700: '#516B09',
    800: '#3F5307',
    900: '#2E3D05',
    1000: '#1E2803',
  },
  red: {
    100: '#FDF1EF',
    200: '#FAE3DF',
    300: '#F3C5BF',
    400: '#EB9F97',
    500: '#E27A6F',
    600: '#CF4534',
    700: '#C43425',
    800: '#BA2A17',
    900: '#8F2013',
    1000: '#64170D',
  },
  orange: {
    100: '#FFF3E5',
    200: '#FFE7C8',
    300: '#FFDCA8',
    400: '#FFAC58',
    500: '#FF7C0D',
    600: '#BA5900',
    700: '#A85200',
    800: '#874200',
    900: '#663200',
    1000: '#482300',
  },
  neutrals: {
    0: '#ffffff',
    100: '#FAFAFC',
    200: '#F2F1F6',
    300: '#DEDCE5',
    400: '#C5C2CE',
    500: '#A8A4B2',
    600: '#77728B',
    700: '#655F74',
    800: '#4C4858',
    900: '#35323E',
    1000: '#211F28',
    1100: '#000000',
  },
};

/** The blue that the apps shared before concepts had their own colours. */
export const lgcyColors: TokenColours = {
  ...tlColors,
  primary: {
    100: '#E8F7FF',
    200: '#CFF0FF',
    300: '#C0ECFF',
    400: '#72D6FA',
    500: '#2AC5F5',
    600: '#157EA2',
    700: '#1480A3',
    800: '#126E75',
    900: '#0E5660',
    1000: '#0A3F47',
  },
};
