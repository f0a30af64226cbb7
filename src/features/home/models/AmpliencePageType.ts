/** What a content request is for; decides its key and how its slots are named. */
export const AmpliencePageType = {
  AmplienceDepartmentPage: 'department',
  AmplienceBrandPage: 'brand',
  AmplienceOnboardingPage: 'onboarding',
  AmplienceDepartmentList: 'deptartmentlist',
  AmplienceSegmentVoucherAPI: 'segmentVoucherAPI',
  AmplienceCategoryPage: 'Categorypage',
  AmplienceModularPage: 'modularpage',
  AmplienceStaticPage: 'spage',
  AmplienceCategoryCLPPage: 'CategoryListingpage',
  AmplienceCategoryMyAccountEarlyAccessBanner: 'MyAccountEarlyAccessBanner',
} as const;
