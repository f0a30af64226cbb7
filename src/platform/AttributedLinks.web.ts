import type { AttributedLink } from './AttributedLinksTypes';
import { onArrival } from './browser/arrivals';

export type { AttributedLink } from './AttributedLinksTypes';

export const AttributedLinks = {
  subscribe: (take: (link: AttributedLink) => void): (() => void) => onArrival('attributed', take),
};
