export interface ShareTarget {
  title: string;
  url: string;
}

/** What has become of it: "copied" wants a word to the shopper. */
export type Shared = 'shared' | 'copied' | 'dismissed' | 'failed';
