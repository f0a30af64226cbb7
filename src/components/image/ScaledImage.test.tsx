/*
 * Checks that a frame takes its height from the loaded picture, and that the proportions are
 * remembered when the picture is drawn again and after a restart.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing/render';
import { ScaledImage } from './ScaledImage';

const picture = () => screen.getByTestId('iScaledImage');
const heightOfFrame = () => picture().parentElement?.style.height;

test.each([
  ['a phone', 'tall', () => {}],
  [
    'a full phone',
    'taller',
    () =>
      vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
        // With each write failing, the second drawing depends on the ratio that keepRatio put in
        // its map before it tried to store it.
        throw new Error('The disk is full');
      }),
  ],
])(
  'on %s a picture has its own proportions once it has loaded, and from the start when it is rendered again',
  async (_, name, arrange) => {
    arrange();
    // Each case has its own address, since ratios in memory outlive a case.
    const draw = () =>
      renderScreen(() => <ScaledImage uri={`//pictures.test/${name}`} width={200} expectedRatio={0.5} />);
    const { unmount } = await draw();
    expect(heightOfFrame()).toBe('100px');
    Object.defineProperties(picture(), { naturalWidth: { value: 400 }, naturalHeight: { value: 600 } });
    fireEvent.load(picture());
    // 600 / 400 is 1.5, and 200 * 1.5 is 300.
    expect(heightOfFrame()).toBe('300px');
    unmount();
    await draw();
    expect(heightOfFrame()).toBe('300px');
  },
);

test('the proportions are still known after a restart', async () => {
  const { keepRatio } = await import('./pictureRatios');
  keepRatio('//pictures.test/flat', 0.25);
  // The next import gets a new module with an empty map, so the ratio must come from the store.
  vi.resetModules();
  const { ratioOf } = await import('./pictureRatios');
  expect(ratioOf('//pictures.test/flat')).toBe(0.25);
});
