/** The tag of a picture for one value of an option, such as "color:18353620". */
export const mediaTag = (attribute: string, value: string): string => `${attribute}:${value}`.toLowerCase();

/** Only the first tag describes the picture. */
export const isTagged = ({ tags }: { tags?: string[] }, tag: string): boolean =>
  tags?.[0]?.toLowerCase() === tag;
