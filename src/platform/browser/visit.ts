/** Choices in the page's address for this visit. One build contains every concept. */
const parameters = new URLSearchParams(globalThis.location?.search ?? '');
const country = parameters.get('country')?.toLowerCase();

export const visit = {
  concept: (parameters.get('concept') ?? 'zento').toLowerCase(),
  os: parameters.get('os') === 'ios' ? ('ios' as const) : ('android' as const),
  /** Country and language, if the address chooses them for the first launch. */
  firstChoices: country
    ? { country, language: parameters.get('lang') === 'ar' ? ('ar' as const) : ('en' as const) }
    : undefined,
};
