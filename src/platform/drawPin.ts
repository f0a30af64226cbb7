import type { MapMarker } from './MapViewProps';

const SIGNS = {
  tick: '<path d="M8.5 13.2l3.6 3.6 7-7.4" fill="none" stroke="#fff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>',
  parcel:
    '<path d="M14 7.2l5.6 2.9v6.6L14 19.6l-5.6-2.9v-6.6zM8.6 10.2l5.4 2.7 5.4-2.7M14 12.9v6.5" fill="none" stroke="#fff" stroke-width="1.6" stroke-linejoin="round"/>',
};
const DROP =
  'M14 1C6.8 1 1.2 6.6 1.2 13.5c0 9.4 11.1 20.4 12.1 21.3.4.4 1 .4 1.4 0 1-.9 12.1-11.9 12.1-21.3C26.8 6.6 21.2 1 14 1z';

/** A marker on the map as SVG. */
export function drawPin({ sign, color }: MapMarker): string {
  const number = `<text x="14" y="18" fill="#fff" font-size="12" font-weight="700" text-anchor="middle">${sign ?? ''}</text>`;
  return `<svg viewBox="0 0 28 36"><path d="${DROP}" fill="${color}" stroke="#fff" stroke-width="1.6"/>${
    typeof sign === 'string' ? SIGNS[sign] : number
  }</svg>`;
}

export const pinWidth = ({ size }: MapMarker): number => (size * 28) / 36;
