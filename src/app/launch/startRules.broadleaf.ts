import type { StartRule } from './StartRule';

export const startRules: StartRule[] = [
  { opens: 'countryLanguage', when: ({ done }) => !done.countryLanguage },
  {
    opens: 'enableLocation',
    when: ({ done, offersAreas }) => !done.enableLocation && offersAreas,
  },
  { opens: 'notifyMe', when: ({ done, isIOS }) => isIOS && !done.notifyMe },
  { opens: 'uspWalkThrough', when: ({ done, isThemeSupport }) => !done.uspWalkThrough && !isThemeSupport },
  {
    opens: 'featureOnBoarding',
    when: ({ done, isAppUpdated, isIOS, isThemeSupport }) =>
      isAppUpdated && !done.featureOnBoarding && !isIOS && !isThemeSupport,
  },
  {
    opens: 'deptSelectionOnBoarding',
    forgetsDepartment: true,
    when: ({ department, isDepartmentExpired }) => department !== '' && isDepartmentExpired,
  },
  { opens: 'app', when: ({ department }) => department !== '' },
  { opens: 'deptSelectionOnBoarding', when: () => true },
];
