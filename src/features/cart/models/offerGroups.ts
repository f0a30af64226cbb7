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
 * Puts lines of one offer together, with their position in it. Numbered offers come first in their order, then all
 * others as they first appear. The services sort them the same way.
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
