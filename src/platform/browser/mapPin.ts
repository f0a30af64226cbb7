import type { MapMarker } from '../MapViewProps';

const SIGNS = {
  tick: '<path d="M8.5 13.2l3.6 3.6 7-7.4" fill="none" stroke="currentColor" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>',
  parcel:
    '<path d="M14 7.2l5.6 2.9v6.6L14 19.6l-5.6-2.9v-6.6zM8.6 10.2l5.4 2.7 5.4-2.7M14 12.9v6.5" fill="none" stroke="currentColor" stroke-width="1.6" stroke-linejoin="round"/>',
};
const DROP =
  'M14 1C6.8 1 1.2 6.6 1.2 13.5c0 9.4 11.1 20.4 12.1 21.3.4.4 1 .4 1.4 0 1-.9 12.1-11.9 12.1-21.3C26.8 6.6 21.2 1 14 1z';

const isSymbolName = (sign: string): sign is keyof typeof SIGNS => Object.hasOwn(SIGNS, sign);

/** A marker on the map. Its text is set as plain text, because names come from outside. */
export function mapPin({ sign = '', color, size }: MapMarker): HTMLElement {
  const pin = document.createElement('div');
  pin.style.cssText = 'width:100%;height:100%;color:#fff;filter:drop-shadow(0 2px 3px rgb(0 0 0 / .3))';
  pin.innerHTML = `<svg viewBox="0 0 28 36" width="100%" height="100%" aria-hidden="true"><path d="${DROP}" stroke="#fff" stroke-width="1.6"/>${
    isSymbolName(sign) ? SIGNS[sign] : ''
  }</svg>`;
  (pin.querySelector('path') as SVGPathElement).style.fill = color;
  if (sign && !isSymbolName(sign)) {
    const text = document.createElement('b');
    text.textContent = sign;
    text.dataset.testid = 'txtMarkerText';
    text.style.cssText = `position:absolute;inset:0 0 auto;height:76%;display:grid;place-items:center;font:700 ${Math.round(size * 0.33)}px/1 inherit`;
    text.style.fontFamily = 'inherit';
    pin.append(text);
  }
  return pin;
}
