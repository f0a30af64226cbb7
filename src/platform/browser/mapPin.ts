import { drawPin } from '../drawPin';
import type { MapMarker } from '../MapViewProps';

/** A marker on the map. Its text is set as plain text, because names come from outside. */
export function mapPin(marker: MapMarker): HTMLElement {
  const { svg, text, textHeight, fontSize } = drawPin(marker);
  const pin = document.createElement('div');
  pin.style.cssText = 'width:100%;height:100%;filter:drop-shadow(0 2px 3px rgb(0 0 0 / .3))';
  pin.style.color = marker.color;
  pin.innerHTML = svg;
  const label = document.createElement('b');
  label.textContent = text;
  label.style.cssText = `position:absolute;inset:0 0 auto;height:${textHeight}px;display:grid;place-items:center;color:#fff;font:700 ${fontSize}px/1 inherit`;
  label.style.fontFamily = 'inherit';
  pin.append(label);
  return pin;
}
