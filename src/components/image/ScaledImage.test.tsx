import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderScreen } from '@/testing/render';
import { ScaledImage } from './ScaledImage';

const picture = () => screen.getByTestId('iScaledImage');
const heightOfFrame = () => picture().parentElement?.style.height;

test('a picture has its own proportions once it has loaded, and from the start when it is rendered again', async () => {
  const draw = () =>
    renderScreen(() => <ScaledImage uri="//pictures.test/tall" width={200} expectedRatio={0.5} />);
  const { unmount } = await draw();
  expect(heightOfFrame()).toBe('100px');
  Object.defineProperties(picture(), { naturalWidth: { value: 400 }, naturalHeight: { value: 600 } });
  fireEvent.load(picture());
  expect(heightOfFrame()).toBe('300px');
  unmount();
  await draw();
  expect(heightOfFrame()).toBe('300px');
});
