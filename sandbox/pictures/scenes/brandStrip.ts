/*
 * Builds an SVG strip of wordmarks that scrolls in a loop. The row is drawn once, repeated one row
 * length further on, and the whole group moves by exactly that length, so the jump back to the
 * start shows the same picture.
 */
import { type ConceptCode, concepts } from '../../catalogue/concepts';
import { wordmark } from './small';

const WIDTH = 130;
const HEIGHT = 56;
const SHOWN = 390;
const SECONDS = 30;

/** An animated strip of all store brands, without an end. */
export function brandStrip(towards: 'left' | 'right'): string {
  const codes = Object.values(concepts).map(({ code }) => code as ConceptCode);
  // Reversed, the brands still enter in catalogue order when they come in from the left.
  const order = towards === 'left' ? codes : codes.toReversed();
  const length = order.length * WIDTH;
  const marks = order.map(
    (code, at) =>
      `<g transform="translate(${at * WIDTH} 0)">` +
      `<rect x="5" y="4" width="${WIDTH - 10}" height="${HEIGHT - 8}" rx="10" fill="#fff"/>` +
      `${wordmark(code, WIDTH, HEIGHT)}</g>`,
  );
  // Three brands (390) are the fewest that fill the window throughout.
  const [from, to] = towards === 'left' ? [0, -length] : [-length, 0];
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SHOWN} ${HEIGHT}" width="${SHOWN}" height="${HEIGHT}">` +
    `<g><animateTransform attributeName="transform" type="translate" from="${from} 0" to="${to} 0" ` +
    `dur="${SECONDS}s" repeatCount="indefinite"/>` +
    `<g id="row">${marks.join('')}</g><use href="#row" x="${length}"/></g></svg>`
  );
}
