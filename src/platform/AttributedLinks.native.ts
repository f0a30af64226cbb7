import { DeviceEventEmitter } from 'react-native';
import type { AttributedLink } from './AttributedLinksTypes';

export type { AttributedLink } from './AttributedLinksTypes';

/** Links of the attribution kit, each with what that kit knows of it. */
export const AttributedLinks = {
  subscribe(take: (link: AttributedLink) => void): () => void {
    const events = DeviceEventEmitter.addListener('attributedLink', take);
    return () => events.remove();
  },
};
