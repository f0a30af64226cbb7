import type { StartRule } from './StartRule';

export const startRules: StartRule[] = [
  { opens: 'countryLanguage', when: ({ done }) => !done.countryLanguage },
  { opens: 'notifyMe', when: ({ done, isIOS }) => isIOS && !done.notifyMe },
  { opens: 'uspWalkThrough', when: ({ done, isThemeSupport }) => !done.uspWalkThrough && !isThemeSupport },
  { opens: 'enableLocation', when: ({ done, isThemeSupport }) => !done.enableLocation && !isThemeSupport },
  {
    opens: 'featureOnBoarding',
    when: ({ done, isAppUpdated, isIOS, isThemeSupport }) =>
      isAppUpdated && !done.featureOnBoarding && !isIOS && !isThemeSupport,
  },
  {
    opens: 'storeStockOnBoardingScreen',
    when: ({ done, offersStoreStock }) => offersStoreStock && !done.storeStockOnBoardingScreen,
  },
  {
    opens: 'deptSelectionOnBoarding',
    when: ({ isThemeSupport, department }) => isThemeSupport && !department,
  },
  {
    opens: 'deptSelectionOnBoarding',
    forgetsDepartment: true,
    when: ({ isDepartmentExpired }) => isDepartmentExpired,
  },
  { opens: 'app', when: () => true },
];
