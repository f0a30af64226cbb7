/** Finding an article in a store. */
export const findInStore = {
  discovery: {
    selectCitySubTex: 'We show you which stores there have it.',
    saearchByCity: 'Search for a city',
    saearchByEmirate: 'Search for an emirate',
    cityNotFound: 'Nothing found',
    citySearchError: 'No place is called “{{searchQuery}}”.',
    storesInRegion: 'Stores in {{regionName}}',
    storeNearYou: 'Stores near you',
    itemNotAvailable: 'No store here',
    itemNotAvailableInLocation: 'We have no store in {{regionName}} that sells this. Try another place.',
    storesNotFound: 'No stores found',
    UnableFindStores: 'We couldn’t find a store for you just now.',
    genericErrorMsgTitle: 'Something went wrong',
    genericErrorMsgSubTitle: 'We couldn’t load the list of places.',
    availability: 'Availability',
    defaultAddress: 'DEFAULT',
    nearHome: 'Near home',
    nearOffice: 'Near the office',
  },
  myAccount: { loadMore: 'Show more stores', selectEmirate: 'Choose an emirate' },
  checkOut: {},
};
