import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing/render';
import { TilePictures } from './TilePictures';

test('one tile shows by itself that it has more pictures, and only once', async () => {
  const drawn = () => screen.getByTestId('tilePictures').querySelectorAll('img').length;
  const tile = (index: number) => () => (
    <TilePictures pictures={['a.jpg', 'b.jpg', 'c.jpg']} width={100} height={100} index={index} />
  );
  const open = async (index: number) => {
    const { unmount } = await renderScreen(tile(index));
    expect(drawn()).toBe(1);
    return unmount;
  };
  const seconds = (count: number) => new Promise((resolve) => setTimeout(resolve, count * 1000));
  const leave = await open(1);
  await vi.waitFor(() => expect(drawn()).toBe(2), { timeout: 2000 });
  await seconds(1.1);
  leave();
  await open(1);
  await seconds(1.3);
  expect(drawn()).toBe(1);
});
