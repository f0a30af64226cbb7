import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { EnableLocationScreen } from './EnableLocationScreen';

test.each([
  ['an iPhone that was never asked', 'ios', 'as the browser', ['Continue']],
  ['an iPhone whose question was refused', 'ios', 'blocked', ['Use my location', 'Not now']],
  ['an Android phone', 'android', 'as the browser', ['Use my location', 'Not now']],
] as const)('the page about the location has the right buttons on %s', async (_, os, position, titles) => {
  runAs({ os });
  sandbox.shared.steer('phone', { switches: { position } });
  await renderScreen(EnableLocationScreen);
  await expect
    .poll(() => screen.getAllByRole('button').map(({ textContent }) => textContent))
    .toEqual(titles);
});
