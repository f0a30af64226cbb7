/**
 * Replaces entities in a plain string without parsing it as markup. A pattern finds the
 * candidates, and letterOf looks up names here and computes numbered ones. Names are matched in
 * their exact case: '&AMP;' stays as it is.
 */
const NAMED: Partial<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  ensp: '\u2002',
  emsp: '\u2003',
  thinsp: '\u2009',
  shy: '\u00ad',
  lrm: '\u200e',
  rlm: '\u200f',
  zwj: '\u200d',
  zwnj: '\u200c',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  laquo: '«',
  raquo: '»',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  bull: '•',
  middot: '·',
  copy: '©',
  reg: '®',
  trade: '™',
  deg: '°',
  times: '×',
  plusmn: '±',
  frac12: '½',
  frac14: '¼',
  frac34: '¾',
  sup2: '²',
  sup3: '³',
  euro: '€',
  pound: '£',
  cent: '¢',
  yen: '¥',
  eacute: 'é',
  egrave: 'è',
  agrave: 'à',
  ccedil: 'ç',
  uuml: 'ü',
  ouml: 'ö',
  auml: 'ä',
};

function letterOf(entity: string): string | undefined {
  // The own-property check keeps '&valueOf;' from finding the method that every object inherits.
  if (entity[0] !== '#') return Object.hasOwn(NAMED, entity) ? NAMED[entity] : undefined;
  // '#x27' is read as hexadecimal 27, '#39' as decimal 39: both give an apostrophe.
  const code = /^#x/i.test(entity) ? Number.parseInt(entity.slice(2), 16) : Number(entity.slice(1));
  // Beyond 0x10ffff fromCodePoint would throw, so '&#9999999;' stays as text.
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : undefined;
}

/** Decodes "Tom &amp; Jerry" to "Tom & Jerry". Unknown entities stay as they are. */
export const decodeEntities = (text: string): string =>
  text.includes('&')
    ? text.replace(
        /&(#\d{1,7}|#x[\da-f]{1,6}|[a-z][a-z\d]{1,9});/gi,
        (whole, entity) => letterOf(entity) ?? whole,
      )
    : text;
