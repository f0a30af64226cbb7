import { ConfigHelper } from '@/config/ConfigHelper';
import type { SearchBadge } from '@/models/Badge';
import { flagOf } from '@/utils/flagOf';
import { toList, toLocalText, toRecord, toText } from '../services/hits/readers';

/** Labels of a product. Some records have a list for each language. */
export const readTags = (tags: unknown): SearchBadge[] =>
  toList(toRecord(tags)[ConfigHelper.getLanguage()] ?? tags).map((tag) => {
    const title = toLocalText(tag.name);
    return {
      code: toText(tag.code),
      cssStyle: toText(tag.cssStyle),
      position: (tag.position as string) || '0',
      visibility: flagOf(tag.searchableByName) === true,
      title,
      badgeMessage: ConfigHelper.isConceptVoltari() ? title : toText(tag.badgeMessage),
    };
  });
