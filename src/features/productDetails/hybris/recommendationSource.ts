/** The page's recommendations as the list from which a product is added. */
export const recommendationSource = (listName = '') => ({
  listId: '',
  listName,
  listType: 'pdp_reco',
  listQuery: '',
});
