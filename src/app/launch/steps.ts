import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';

/** The steps of the first launch by their routes, each with the stored flag that says it is done. */
export const STEP_FLAGS = {
  countryLanguage: Keys.CountrySelectionScreen,
  enableLocation: 'EnableLocationScreen',
  notifyMe: Keys.NotifyMeScreen,
  uspWalkThrough: Keys.USPWalkThroughScreen,
  featureOnBoarding: Keys.IS_FEATURE_ONBOARDING_DONE,
  storeStockOnBoardingScreen: Keys.STORE_STOCK_DISPLAY_ON_BOARD,
} as const;

export type Step = keyof typeof STEP_FLAGS;
export const STEPS = Object.keys(STEP_FLAGS) as Step[];
