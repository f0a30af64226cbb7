import { Pages } from '../../vocabulary';

/** The request of the home page, which also decides about other pages. */
export const homeScreen = {
  request: 'fetchHomeScreenAbTestData',
  page: Pages.HOME,
  keepsOnFailure: true,
} as const;
