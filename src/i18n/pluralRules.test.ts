import { expect, it } from 'vitest';
import { PluralRules } from './pluralRules';

it.each(['en', 'ar'])('has the same plural forms in "%s" as the standard Intl.PluralRules', (language) => {
  const [rules, standard] = [new PluralRules(language), new Intl.PluralRules(language)];
  const counts = Array.from({ length: 250 }, (_, count) => count);
  expect(counts.map(rules.select)).toEqual(counts.map((count) => standard.select(count)));
  expect(rules.resolvedOptions().pluralCategories.sort()).toEqual(
    standard.resolvedOptions().pluralCategories.sort(),
  );
});
