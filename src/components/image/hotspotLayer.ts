import type { ComponentType } from 'react';
import { providedLater } from '@/utils/providedLater';

export interface HotspotLayerProps {
  /** Of the drawn picture. */
  width: number;
  height: number;
  imageHotspotsData: unknown[];
  onPressHotspotPopup?: (payload: never) => void;
  isTokenizedRedesignEnabled?: boolean;
}

/** What the content pages lay over pictures with products to press; nothing on the shop's own tab. */
export const hotspotLayer = providedLater<ComponentType<HotspotLayerProps>>();
