export interface ShareTarget {
  title: string;
  url: string;
}

/** The result. "copied" should be confirmed to the shopper. */
export type Shared = 'shared' | 'copied' | 'dismissed' | 'failed';
