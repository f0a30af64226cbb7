/** What a content request is for; decides its key and how its slots are named. */
export const AmpliencePageType = {
  AmplienceDepartmentPage: 'department',
  AmplienceBrandPage: 'brand',
  AmplienceOnboardingPage: 'onboarding',
  AmplienceDepartmentList: 'deptartmentlist',
  AmplienceSegmentVoucherAPI: 'segmentVoucherAPI',
  AmplienceCategoryPage: 'Categorypage',
  AmplienceEmptyMessages: 'messages',
  AmplienceModularPage: 'modularpage',
  AmplienceStaticPage: 'spage',
  AmplienceRecommedationPage: 'specialpage',
  AmplienceCategoryCLPPage: 'CategoryListingpage',
  AmplienceTierDetailsPage: 'ovantiTierDetails',
  AmplienceProductDeliveryPage: 'pdpeliverymessage',
  AmplienceCategoryMyAccountEarlyAccessBanner: 'MyAccountEarlyAccessBanner',
  AmplienceRetailMediaAds: 'RetailMediaAds',
} as const;
