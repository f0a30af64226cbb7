import type { SearchBadge } from './Badge';

/** A badge of a search hit. It has only plain fields, so that the store can hold it. */
export class AlgoliaProductBadge implements SearchBadge {
  readonly code?: string;
  readonly cssStyle?: string;
  readonly title: string;
  readonly position?: string | number;
  readonly visibility?: boolean;
  readonly invisible: string | boolean;

  constructor(badge: SearchBadge & { invisible?: string | boolean }) {
    this.code = badge.code;
    this.cssStyle = badge.cssStyle;
    this.title = badge.title ?? '';
    this.position = badge.position;
    this.visibility = badge.visibility;
    this.invisible = badge.invisible ?? '';
  }
}
