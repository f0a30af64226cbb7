import type { AttributedLink } from './AttributedLinksTypes';
import { onOutsideEvent } from './outsideEvents';

export type { AttributedLink } from './AttributedLinksTypes';

/** Links of the attribution kit, each with what that kit knows of it. */
export const AttributedLinks = {
  subscribe: (take: (link: AttributedLink) => void): (() => void) => onOutsideEvent('attributedLink', take),
};
