import { expect, test } from 'vitest';
import { runAs } from '@/testing/runAs';
import { contrast } from '@/theme/legible';
import { type ButtonType, buttonLook } from './buttonLook';

const concepts = 'zento pellan dovrin tillo razzel korvi nuvella voltari ombrin fennick'.split(' ');
const buttons: [ButtonType, string?, string?][] = [
  ['filled'],
  ['ghost'],
  ['link'],
  ['ghost', 'checkout:ctaButton'],
  ['ghost', 'checkout:ctaGhost', 'checkout:ctaText'],
];

test.each(concepts)('titles of the buttons of %s can be read', (concept) => {
  runAs({ concept });
  for (const [type, viewClassName, textClassName] of buttons) {
    const asked = { type, viewClassName, textClassName, hasTitle: true, isTokenLook: false };
    const { container, title } = buttonLook(asked);
    const ground = (container.backgroundColor as string | undefined) ?? '#FFFFFF';
    expect(contrast(title.color as string, ground), `${type} ${viewClassName}`).toBeGreaterThanOrEqual(4.5);
  }
});
