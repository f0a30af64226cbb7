/**
 * What the app asks of an outside service and reads of its answers. docs/services.md is written from these tables.
 *
 * Fields are listed as in "code, name|title, entries { quantity, giftNote? }, address Address": "a|b" is read under
 * either name, "?" marks a name or path that we have chosen ourselves, and `Address` is a record of its own, in the
 * same chapter or in the first one that has it. `readFields` reads such a list.
 */
export interface Contract {
  title: string;
  /** The sandbox's service that plays it. */
  service: string;
  /** What the paths of all calls begin with. */
  base: string;
  /** Where the app learns the service's address. */
  address: string;
  /** Questions that only the people behind the service can answer. */
  questions?: string[];
  /** By method and path. */
  calls: Record<string, Call>;
  /** Records that several answers hold. */
  records?: Record<string, string>;
}

interface Call {
  /** What the app wants, in a few words. */
  about: string;
  /** Headers of this call alone. */
  headers?: string;
  /** Parameters and body. */
  sends?: string;
  reads?: string;
}
