import type { fodel as english } from '../en/fodel';
import type { Translated } from '../TextKey';

export const fodel: Translated<typeof english> = {
  freeText: 'مجانًا',
};
