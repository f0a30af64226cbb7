import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing/render';
import { ProductGallery } from './ProductGallery';

test('a press on a film pauses it, or lets it go on', async () => {
  const onPicturePress = vi.fn();
  const pages = [{ url: 'https://films.test/dress.mp4', isVideo: true }];
  await renderScreen(() => <ProductGallery pages={pages} name="Dress" onPicturePress={onPicturePress} />);
  const nextStep = () => screen.getByTestId('btnFilmOfPage').getAttribute('aria-label');
  const steps = [nextStep()];
  for (const _ of [1, 2]) {
    fireEvent.click(screen.getByLabelText(/Dress/, { selector: '[role=button]' }));
    steps.push(nextStep());
  }
  expect(steps[1]).not.toBe(steps[0]);
  expect(steps[2]).toBe(steps[0]);
  expect(onPicturePress).not.toHaveBeenCalled();
});
