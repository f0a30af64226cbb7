import { expect, test } from 'vitest';
import { runAs } from '@/testing/runAs';
import { contrast } from '@/theme/legible';
import { buttonDesign } from './buttonDesign';

const concepts = 'zento pellan dovrin tillo razzel korvi nuvella voltari ombrin fennick'.split(' ');

test.each(concepts)('the button titles of %s have enough contrast', (concept) => {
  runAs({ concept });
  for (const type of ['filled', 'ghost', 'link'] as const) {
    const { container, ink } = buttonDesign({ type, hasTitle: true, isTokenDesign: false });
    const ground = (container.backgroundColor as string | undefined) ?? '#FFFFFF';
    expect(contrast(ink, ground), type).toBeGreaterThanOrEqual(4.5);
  }
});
