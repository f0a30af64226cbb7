/** These shops recommend on other pages. */
export const ListRecommendations = () => null;
