import { expect, it } from 'vitest';
import { configuration } from '@/config/configuration';
import { removeInfographics } from './removeInfographics';

it('leaves out the configured range of a gallery', () => {
  configuration.use({ infoGraphicImageRemove: { startIndex: 2, deleteCount: 2 } });
  expect(removeInfographics(['a', 'b', 'c', 'd'])).toEqual(['a', 'd']);
});
