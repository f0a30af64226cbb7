import { expect, it } from 'vitest';
import { configuration } from '@/config/configuration';
import { withoutInfographics } from './withoutInfographics';

it('leaves out the configured range of a gallery', () => {
  configuration.use({ infoGraphicImageRemove: { startIndex: 2, deleteCount: 2 } });
  expect(withoutInfographics(['a', 'b', 'c', 'd'])).toEqual(['a', 'd']);
});
