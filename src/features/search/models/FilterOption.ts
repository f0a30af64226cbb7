import { any, flag, model, number, text } from '@/models/model';

export class FilterOption extends model(
  'FilterOption',
  {
    /** The value that is sent for the option. */
    key: any<string | number>(() => ''),
    title: text(),
    /** Matching products; the lower bound of a price band; an amount of a price range. */
    count: number().withSetter(),
    /** The upper bound of a price band. */
    revampMaxCount: number().withSetter(),
    displayOrder: number().withSetter(),
    isActive: flag().withSetter(),
    /** Address of a category that leads elsewhere than to its own listing. */
    url: text().withSetter(),
    /** Picture of a category, where merchandisers set one. */
    picture: text().withSetter(),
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
}
