import type { SearchBadge } from '@/models/Badge';

interface Parts extends SearchBadge {
  invisible?: string | boolean;
  priority?: number | string;
  id?: string;
  type?: string;
}

/** A badge of a search hit, with the words and the rank that this back end adds. */
export class AlgoliaProductBadge implements SearchBadge {
  readonly code?: string;
  readonly id: string;
  readonly cssStyle?: string;
  readonly title: string;
  readonly position: string | number;
  readonly visibility?: boolean;
  readonly invisible: string | boolean;
  readonly badgeMessage: string;
  readonly priority?: number | string;
  readonly type: string;

  constructor(badge: Parts) {
    this.code = badge.code;
    this.id = badge.id ?? '';
    this.cssStyle = badge.cssStyle;
    this.title = badge.title ?? '';
    this.position = badge.position || '0';
    this.visibility = badge.visibility;
    this.invisible = badge.invisible ?? '';
    this.badgeMessage = badge.badgeMessage ?? '';
    this.priority = badge.priority;
    this.type = badge.type ?? '';
  }
}
