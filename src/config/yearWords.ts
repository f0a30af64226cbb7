/** Words by which an age given in years is known, unless the configuration has its own. */
export const YEAR_WORDS = [
  'yr',
  'yrs',
  'Years',
  'year',
  'سنة',
  'سنوات',
  'سنة وأكثر',
  'سنة+',
  'سنة فأكثر',
  'سنوات وأكثر',
  'سنوات+',
];
