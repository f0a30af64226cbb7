import type { AttributedLink } from './AttributedLinksTypes';
import { onOutsideEvent } from './outsideEvents';

/** Links from the attribution kit, with the kit's data. */
export const AttributedLinks = {
  subscribe: (take: (link: AttributedLink) => void): (() => void) => onOutsideEvent('attributedLink', take),
};
