/** Outlines on a square of 256. A hole runs against the shape around it, since fonts have no other rule. */
export const disc = (x, y, r, isHole = false) => {
  // Two half circles, because an arc that ends where it began draws nothing. The sweep turns the
  // hole against the disc: `disc(128, 128, 100)` runs from 28 over the top to 228 and back below.
  const sweep = isHole ? 0 : 1;
  return `M${x - r} ${y}a${r} ${r} 0 1 ${sweep} ${2 * r} 0a${r} ${r} 0 1 ${sweep} ${-2 * r} 0Z`;
};

/**
 * The width is taken inwards: radius 100 and width 20 leave a hole of radius 80.
 */
export const ring = (x, y, r, width) => disc(x, y, r) + disc(x, y, r - width, true);

/**
 * A star of four tips whose sides bend inwards, as the control points lie close to the centre:
 * 10.24 off it on both axes for a radius of 64.
 */
export const sparkle = (x, y, r) => {
  const waist = r * 0.16;
  const points = [
    [x, y - r],
    [x + r, y],
    [x, y + r],
    [x - r, y],
  ];
  // In step with `points`: each waist lies between the tip of the same index and the next one.
  const waists = [
    [x + waist, y - waist],
    [x + waist, y + waist],
    [x - waist, y + waist],
    [x - waist, y - waist],
  ];
  // Pairs turn into text with a comma between them, which the last step makes a space. The
  // remainder by 4 leads the last curve back to the first tip.
  return `M${points[0]}${points
    .map((_, at) => `Q${waists[at]} ${points[(at + 1) % 4]}`)
    .join('')}Z`.replaceAll(',', ' ');
};

/**
 * Outer and inner corners take turns, starting with a tip straight up. Eight tips give 16 corners,
 * 22.5 degrees apart.
 */
const burst = (x, y, tips, outer, inner) =>
  `M${Array.from({ length: tips * 2 }, (_, at) => {
    const angle = (at / tips) * Math.PI - Math.PI / 2;
    const r = at % 2 ? inner : outer;
    return `${(x + r * Math.cos(angle)).toFixed(1)} ${(y + r * Math.sin(angle)).toFixed(1)}`;
  }).join('L')}Z`;

/** The sign of each brand, and of the group's loyalty programme. */
export const marks = {
  zento: 'M44 52H212V98L118 164H212V204H44V158L138 92H44Z',
  pellan:
    'M122 122V78A46 46 0 0 0 76 32H32V76A46 46 0 0 0 78 122ZM134 122H178A46 46 0 0 0 224 76V32H180A46 46 0 0 0 134 78Z' +
    'M122 134H78A46 46 0 0 0 32 180V224H76A46 46 0 0 0 122 178ZM134 134V178A46 46 0 0 0 180 224H224V180A46 46 0 0 0 178 134Z',
  dovrin:
    'M36 220V128A92 92 0 0 1 220 128V220H184V128A56 56 0 0 0 72 128V220ZM104 220V132A24 24 0 0 1 152 132V220Z',
  tillo: `${disc(128, 128, 100)}${disc(94, 104, 14, true)}${disc(162, 104, 14, true)}M72 138A56 56 0 0 0 184 138Z`,
  razzel: burst(128, 128, 8, 108, 58),
  korvi: 'M128 32L224 112V216H156V148H100V216H32V112Z',
  nuvella: `M148 36A94 94 0 1 0 220 152A78 78 0 1 1 148 36Z${disc(172, 90, 32)}`,
  voltari: 'M152 20L52 146H112L96 236L204 106H140Z',
  ombrin: `${ring(128, 128, 100, 20)}M128 64A64 64 0 0 1 128 192Z`,
  fennick: 'M36 36L100 84H156L220 36V132L128 224L36 132ZM128 196L148 164H108Z',
  harvo: 'M36 60H92V108H164V60H220V196H164V148H92V196H36Z',
  ovanti: `${ring(128, 128, 104, 22)}${sparkle(128, 128, 64)}`,
};
