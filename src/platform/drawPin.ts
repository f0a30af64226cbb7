import type { MapMarker } from './MapViewProps';

const SYMBOLS: Record<string, string> = {
  tick: '<path d="M8.5 13.2l3.6 3.6 7-7.4" fill="none" stroke="#fff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>',
  parcel:
    '<path d="M14 7.2l5.6 2.9v6.6L14 19.6l-5.6-2.9v-6.6zM8.6 10.2l5.4 2.7 5.4-2.7M14 12.9v6.5" fill="none" stroke="#fff" stroke-width="1.6" stroke-linejoin="round"/>',
};
const DROP =
  'M14 1C6.8 1 1.2 6.6 1.2 13.5c0 9.4 11.1 20.4 12.1 21.3.4.4 1 .4 1.4 0 1-.9 12.1-11.9 12.1-21.3C26.8 6.6 21.2 1 14 1z';

/** A marker on the map: its shape, and the text to lay over the upper `textHeight` of it. */
export const drawPin = ({ sign = '', size }: MapMarker) => ({
  svg: `<svg viewBox="0 0 28 36" width="100%" height="100%"><path d="${DROP}" fill="currentColor" stroke="#fff" stroke-width="1.6"/>${SYMBOLS[sign] ?? ''}</svg>`,
  width: (size * 28) / 36,
  text: SYMBOLS[sign] ? '' : sign,
  textHeight: size * 0.76,
  fontSize: Math.round(size * 0.33),
});
