import { any, flag, model, number, text, values } from '@/models/model';

export class FilterOption extends model(
  'FilterOption',
  {
    /** What is sent when the option is chosen. */
    key: any<string | number>(() => ''),
    title: text(),
    /** Matching products; the lower bound of a price band; an amount of a price range. */
    count: number().withSetter(),
    /** The upper bound of a price band. */
    revampMaxCount: number().withSetter(),
    displayOrder: number().withSetter(),
    isActive: flag().withSetter(),
    options: values<unknown>(),
    /** Link of a category, picture of a visual-navigation tile. */
    url: text().withSetter(),
    isLastOption: flag().withSetter(),
    minValue: number().withSetter(),
    /** Where a visual-navigation tile leads. */
    link: text().withSetter(),
    titleEn: text().withSetter(),
    titleAr: text().withSetter(),
  },
  ['key', 'title', 'count', 'revampMaxCount'],
) {
  get count(): number {
    return super.count ?? 0;
  }
  set count(count: number) {
    super.count = count;
  }
  get revampMaxCount(): number {
    return super.revampMaxCount ?? 0;
  }
  set revampMaxCount(count: number) {
    super.revampMaxCount = count;
  }
  get displayTitle(): string {
    return String(this.title);
  }
  get displayCount(): string {
    return `(${super.count})`;
  }
}
