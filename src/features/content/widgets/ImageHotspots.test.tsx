import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { waitForKitEvents } from '@/testing/kits';
import { renderScreen } from '@/testing/render';
import { reword, sandbox } from '@/testing/sandbox';
import { Banner } from '../models/Banner';
import { ImageHotspots } from './ImageHotspots';

const { name, colours } = special.coloursAndSizes;
// An id of digits alone may come as a number.
const targets = [Number(colours[0].id), 'no-such-product'];
const hotspots = targets.map((target) => ({ target, points: { x: 0.5, y: 0.2 } }));
const bannerWith = (...links: string[]) =>
  readModel(Banner, {
    name: 'season',
    urlLink: links[0],
    urlLinkList: links,
    // A mark without its place is left out.
    mobileImageShoppable: { value: { hotspots: [...hotspots, { target: special.standard.colours[0].id }] } },
  });
const open = (banner = bannerWith()) => renderScreen(() => <ImageHotspots width={300} banner={banner} />);

test.each([
  ['a link', bannerWith('/c/season'), 'season-Link1'],
  ['no link', bannerWith(), 'season'],
])(
  'a product on a picture with %s is marked, unless it no longer exists',
  async (_, banner, promotion_name) => {
    await open(banner);
    // Only one button is left.
    fireEvent.click(await screen.findByRole('button'));
    const product = await screen.findByTestId('hotspotProduct');
    expect(product.textContent).toContain(name.en);

    fireEvent.click(product);
    // The promotion's name is the same as in the banner's own reports.
    const promotion = expect.objectContaining({ promotion_name });
    expect(await waitForKitEvents('GoogleAnalytics')).toContainEqual(['hotspot_clicks', promotion]);
  },
);

test.each([
  ['fail to load', () => (sandbox.shared.settingsOf('algolia').failure = 'error')],
  ['have no price', () => reword('rice":', '":')],
])('a picture has no marks when its products %s', async (_, arrange) => {
  arrange();
  await open();
  await allQuiet();
  expect(sandbox.shared.requests).not.toHaveLength(0);
  expect(screen.queryByRole('button')).toBeNull();
});
