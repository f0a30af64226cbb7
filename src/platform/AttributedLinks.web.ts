import type { AttributedLink } from './AttributedLinksTypes';
import { onArrival } from './browser/arrivals';

export const AttributedLinks = {
  subscribe: (take: (link: AttributedLink) => void): (() => void) => onArrival('attributed', take),
};
