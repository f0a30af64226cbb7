import type { StartRule } from './StartRule';

export const startRules: StartRule[] = [
  { opens: 'countryLanguage', when: ({ done }) => !done.countryLanguage },
  {
    opens: 'enableLocation',
    when: ({ done, isDefaultNavigation, offersAreas }) =>
      !done.enableLocation && !isDefaultNavigation && offersAreas,
  },
  { opens: 'notifyMe', when: ({ done, isIOS }) => isIOS && !done.notifyMe },
  { opens: 'uspWalkThrough', when: ({ done, isThemeSupport }) => !done.uspWalkThrough && !isThemeSupport },
  {
    opens: 'featureOnBoarding',
    when: ({ done, isAppUpdated, isIOS, isThemeSupport }) =>
      isAppUpdated && !done.featureOnBoarding && !isIOS && !isThemeSupport,
  },
  { opens: 'app', department: 'fallback', when: ({ isDefaultNavigation }) => isDefaultNavigation },
  {
    opens: 'deptSelectionOnBoarding',
    department: 'forgotten',
    when: ({ department, isDepartmentExpired }) => department !== '' && isDepartmentExpired,
  },
  { opens: 'app', when: ({ department }) => department !== '' },
  { opens: 'deptSelectionOnBoarding', when: () => true },
];
