/** A picture that shows one value of an option is tagged with both, such as "color:18353620". */
export const mediaTag = (attribute: string, value: string): string => `${attribute}:${value}`.toLowerCase();

/** Only the first tag says what is shown. */
export const isTagged = ({ tags }: { tags?: string[] }, tag: string): boolean =>
  tags?.[0]?.toLowerCase() === tag;
