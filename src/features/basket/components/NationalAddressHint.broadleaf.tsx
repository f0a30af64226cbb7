/** Only the Hybris root sells in a country with national addresses. */
export const NationalAddressHint = () => null;
