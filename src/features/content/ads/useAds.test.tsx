import { screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { renderScreen } from '@/testing/render';
import { need } from '@/testing/sandbox';
import { CMSComponent } from '../models/CMSComponent';
import { AdUnit } from './AdUnit';
import { adPlaces } from './adPlaces';
import { RetailMediaAdSlot } from './RetailMediaAdSlot';

beforeEach(() => need('advertisements'));

const component = readModel(CMSComponent, { type: 'QRTRetailMediaAds' });

test('an advertisement near the top appears even if the ad slots are loaded again meanwhile', async () => {
  await renderScreen(() => <RetailMediaAdSlot component={component} slotId="Ads" verticalSlotIndex={0} />);
  expect(screen.queryByTestId(/^ad-/)).toBeNull();
  await adPlaces.reload();
  await waitFor(() => expect(screen.getByTestId(/^ad-/)).toBeTruthy());
});

test('an ad slot takes the height of its picture', async () => {
  await adPlaces.reload();
  const [below] = adPlaces.get()!.plp.ads;
  await renderScreen(() => <AdUnit ad={below} />);
  expect(screen.getByTestId(/^ad-/).style.height).toBe('50px');
  await waitFor(() => expect(screen.getByTestId(/^ad-/).style.height).toBe('100px'));
});

test('a listing can have several advertisements, each at its own row', async () => {
  await adPlaces.reload();
  const rows = adPlaces.get()!.plp.ads.map(({ adPosition }) => adPosition);
  expect(rows).toEqual([9, 4]);
});
