export interface Offered {
  /** The offer that joins the line with others; empty for none. */
  offerRefId: string;
}

interface BundleRole {
  isBundleLeader: boolean;
  isBundleMember: boolean;
  isBundleTrailer: boolean;
  isSingleMemberBundle: boolean;
}

/**
 * Lines of one offer stand together and know their places in it. Offers with numbers come first, the lowest one in
 * front, then all others as they first occur: so the services order them too.
 */
export function groupByOffer<Line extends Offered>(lines: readonly Line[]): (Line & BundleRole)[] {
  // An object lists its keys in just that order.
  const groups: Record<string, Line[]> = Object.create(null);
  for (const line of lines) {
    groups[line.offerRefId] ??= [];
    groups[line.offerRefId].push(line);
  }
  return Object.values(groups).flatMap((group) =>
    group.map((line, at) => {
      const isOffered = line.offerRefId !== '';
      const isLast = at === group.length - 1;
      return {
        ...line,
        isBundleLeader: isOffered && at === 0,
        isBundleMember: isOffered && at > 0 && !isLast,
        isBundleTrailer: isOffered && at > 0 && isLast,
        isSingleMemberBundle: isOffered && group.length === 1,
      };
    }),
  );
}
