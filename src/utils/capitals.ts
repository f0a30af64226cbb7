export const capitalizeFirstLetter = (text = ''): string => text.charAt(0).toUpperCase() + text.slice(1);

export const toTitleCase = (text = ''): string =>
  text.toLowerCase().replace(/(^|\s)(\S)/g, (_, before, letter) => before + letter.toUpperCase());
