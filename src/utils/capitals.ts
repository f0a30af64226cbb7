export const capitalizeFirstLetter = (text = ''): string => text.charAt(0).toUpperCase() + text.slice(1);

/** Names such as "LG" keep their capitals. */
export const capitalizeWords = (text: string): string =>
  text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase());

export const toTitleCase = (text = ''): string => capitalizeWords(text.toLowerCase());
