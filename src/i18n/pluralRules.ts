type Form = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

const arabic = (count: number): Form => {
  if (count === 0) return 'zero';
  if (count === 1) return 'one';
  if (count === 2) return 'two';
  const end = count % 100;
  if (end >= 3 && end <= 10) return 'few';
  return end >= 11 && end <= 99 ? 'many' : 'other';
};
const english = (count: number): Form => (count === 1 ? 'one' : 'other');

/** The part of `Intl.PluralRules` that translation needs, for the app's two languages and whole numbers. */
export class PluralRules {
  readonly select: (count: number) => Form;
  constructor(private readonly language: string) {
    this.select = language === 'ar' ? arabic : english;
  }
  resolvedOptions(): { pluralCategories: Form[] } {
    return {
      pluralCategories:
        this.language === 'ar' ? ['zero', 'one', 'two', 'few', 'many', 'other'] : ['one', 'other'],
    };
  }
}

/** The phones' JavaScript engine has no plural rules; without them Arabic would be counted like English. */
export function providePluralRules(): void {
  if (!('PluralRules' in Intl)) Object.assign(Intl, { PluralRules });
}
