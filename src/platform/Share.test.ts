import { Platform, Share as Sheet } from 'react-native';
import { expect, test, vi } from 'vitest';
import { Share } from './Share.native';

const url = 'https://shop.example/p/1';

/** The fields that each system passes to the chosen app. */
test.each([
  ['ios', ({ message, url }: Record<string, string>) => [message, url]],
  ['android', ({ message }: Record<string, string>) => [message]],
] as const)('%s sends a title and its address once', async (os, handedOver) => {
  Object.assign(Platform, { OS: os });
  const share = vi.spyOn(Sheet, 'share').mockResolvedValue({ action: Sheet.sharedAction });
  await Share.open({ title: 'A dress', url });
  const sharedParts = handedOver(share.mock.lastCall![0] as Record<string, string>);
  expect(sharedParts.join('\n')).toBe(`A dress\n${url}`);
});
