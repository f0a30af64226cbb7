const google = (family, file, cut) => `@expo-google-fonts/${family}/${cut}/${file}_${cut}.ttf`;

const inter = (cut) => google('inter', 'Inter', cut);
const nunito = (cut) => google('nunito-sans', 'NunitoSans', cut);
const figtree = (cut) => google('figtree', 'Figtree', cut);
const jakarta = (cut) => google('plus-jakarta-sans', 'PlusJakartaSans', cut);
const lato = (cut) => `lato-font/fonts/lato-${cut}/lato-${cut}.woff2`;
const cairo = (cut) => google('cairo', 'Cairo', cut);
const readex = (cut) => google('readex-pro', 'ReadexPro', cut);
const kufi = (cut) => google('noto-kufi-arabic', 'NotoKufiArabic', cut);
const tajawal = (cut) => google('tajawal', 'Tajawal', cut);

/** Every face by the name that styles use, and where it comes from. */
export const latin = {
  'Lato-Regular': lato('normal'),
  'Lato-Medium': lato('medium'),
  'Lato-Semibold': lato('semibold'),
  'Lato-Bold': lato('bold'),
  'Lato-Black': lato('black'),
  'Inter18pt-Regular': inter('400Regular'),
  'Inter18pt-SemiBold': inter('600SemiBold'),
  'Inter18pt-Bold': inter('700Bold'),
  'Inter18pt-Black': inter('900Black'),
  'NunitoSans10pt-Regular': nunito('400Regular'),
  'NunitoSans10pt-SemiBold': nunito('600SemiBold'),
  'NunitoSans10pt-Bold': nunito('700Bold'),
  'NunitoSans10pt-Black': nunito('900Black'),
  'Figtree-Regular': figtree('400Regular'),
  'Figtree-SemiBold': figtree('600SemiBold'),
  'Figtree-Bold': figtree('700Bold'),
  'Figtree-Black': figtree('900Black'),
  'PlusJakartaSans-Regular': jakarta('400Regular'),
  'PlusJakartaSans-SemiBold': jakarta('600SemiBold'),
  'PlusJakartaSans-Bold': jakarta('700Bold'),
  'PlusJakartaSans-ExtraBold': jakarta('800ExtraBold'),
};

export const arabic = {
  'NotoKufiArabic-Regular': kufi('400Regular'),
  'NotoKufiArabic-Bold': kufi('700Bold'),
  'Cairo-Regular': cairo('400Regular'),
  'Cairo-SemiBold': cairo('600SemiBold'),
  'Cairo-Bold': cairo('700Bold'),
  'Cairo-Black': cairo('900Black'),
  'ReadexPro-Light': readex('300Light'),
  'ReadexPro-Regular': readex('400Regular'),
  'ReadexPro-Medium': readex('500Medium'),
  'ReadexPro-Bold': readex('700Bold'),
  'Tajawal-Regular': tajawal('400Regular'),
  'Tajawal-Medium': tajawal('500Medium'),
  'Tajawal-Bold': tajawal('700Bold'),
  'Tajawal-Black': tajawal('900Black'),
};

/**
 * Only the complete font may be called Lato. Phones get it unchanged, if possible from the earlier release, which has
 * fewer letters.
 */
export const wholeLato = {
  'Lato-Regular': google('lato', 'Lato', '400Regular'),
  'Lato-Medium': lato('medium'),
  'Lato-Semibold': lato('semibold'),
  'Lato-Bold': google('lato', 'Lato', '700Bold'),
  'Lato-Black': google('lato', 'Lato', '900Black'),
};

/** Styles without a free font, or with another name on one phone system. */
export const fontAlias = {
  NotoKufiArabic: 'NotoKufiArabic-Regular',
  'Dubai-Regular': 'Tajawal-Regular',
  'Dubai-Semibold': 'Tajawal-Medium',
  'Dubai-Bold': 'Tajawal-Bold',
  'Dubai-Black': 'Tajawal-Black',
};

/** Families that styles ask for on iOS, which then takes the face of the wanted weight. */
export const phoneFamilies = ['NotoKufiArabic'];
