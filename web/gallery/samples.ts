import { ConfigHelper } from '@/config/ConfigHelper';

export const isArabic = ConfigHelper.getLanguage() === 'ar';
export const say = (english: string, arabic: string): string => (isArabic ? arabic : english);
export const press = () => {};

/** A picture of one colour with a number on it. */
export const picture = (name: string | number, colour: string, width = 300, height = 400): string =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${colour}"/><circle cx="50%" cy="45%" r="${height / 5}" fill="#fff" opacity=".35"/><text x="50%" y="50%" text-anchor="middle" font-size="${height / 6}" font-family="sans-serif" fill="#fff">${name}</text></svg>`,
  )}`;

export const colours = ['#7665A0', '#0E7A43', '#C24F0C', '#1F5FBF', '#C42B5F'];
