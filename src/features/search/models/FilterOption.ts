import { any, flag, model, number, text } from '@/models/model';

export class FilterOption extends model('FilterOption', {
  /** The value that is sent for the option. */
  key: any<string | number>(() => ''),
  title: text(),
  /** Matching products; the lower bound of a price band; an amount of a price range. */
  count: number(),
  /** The upper bound of a price band. */
  revampMaxCount: number(),
  displayOrder: number().withSetter(),
  isActive: flag().withSetter(),
  /** Address of a category that leads elsewhere than to its own listing. */
  url: text().withSetter(),
  /** Picture of a category, where merchandisers set one. */
  picture: text().withSetter(),
}) {
  constructor(key: string | number = '', title = '', count = 0, revampMaxCount = 0) {
    super({ key, title, count, revampMaxCount });
  }

  get displayTitle(): string {
    return String(this.title);
  }
}
