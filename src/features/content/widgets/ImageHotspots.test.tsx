import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { ImageHotspots } from './ImageHotspots';

const { name, colours } = special.coloursAndSizes;
const hotspots = [colours[0].id, 'no-such-product'].map((target) => ({ target, points: { x: 0.5, y: 0.2 } }));
const open = () =>
  renderScreen(() => <ImageHotspots width={300} height={200} hotspots={hotspots} bannerName="season" />);

test('a product on a picture is marked, unless it no longer exists', async () => {
  await open();
  // Only one button is left.
  fireEvent.click(await screen.findByRole('button'));
  expect((await screen.findByTestId('hotspotProduct')).textContent).toContain(name.en);
});

test('a picture has no marks when its products fail to load', async () => {
  sandbox.shared.settingsOf('algolia').failure = 'error';
  await open();
  await waitFor(() => expect(sandbox.shared.requests.length).toBeGreaterThan(0));
  expect(screen.queryByRole('button')).toBeNull();
});
