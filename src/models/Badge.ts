/** A badge as the search index gives it. */
export interface SearchBadge {
  code?: string;
  cssStyle?: string;
  title?: string;
  position?: string | number;
  visibility?: boolean;
  badgeMessage?: string;
}
