/** Only the Hybris root recommends products on list pages. */
export const ListRecommendations = (_: { onListPress: unknown }) => null;
