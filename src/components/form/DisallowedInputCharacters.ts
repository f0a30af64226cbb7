/** Characters that cannot be typed into a field, by kind of field. Pasted text loses them too. */
export const DisallowedInputCharacters = {
  fullName: /[^\p{L}\p{M} .'’-]/gu,
  addressRegex: /[^\p{L}\p{M}\p{N} .,،'’"#&()/:+-]/gu,
  /** Gulf keyboards offer Arabic letters and digits, which the shopper could not type on other devices. */
  password: /[^\x20-\x7e]/g,
};
