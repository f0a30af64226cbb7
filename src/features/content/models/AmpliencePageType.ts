/** Kind of a content request. It decides the key and the names of the slots. */
export const AmpliencePageType = {
  AmplienceDepartmentPage: 'department',
  AmplienceBrandPage: 'brand',
  AmplienceOnboardingPage: 'onboarding',
  AmplienceCategoryPage: 'Categorypage',
  AmplienceModularPage: 'modularpage',
  AmplienceStaticPage: 'spage',
  AmplienceCategoryCLPPage: 'CategoryListingpage',
  AmplienceCategoryMyAccountEarlyAccessBanner: 'MyAccountEarlyAccessBanner',
} as const;
