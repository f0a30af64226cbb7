import { expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { readModel } from '@/models/model';
import { Banner } from '../models/Banner';
import { getMedia } from '../transform/contentImage';
import { hasVideoBanner, pictureOf } from './film';

const films = ['android', 'iphone'].map((phone) => ({ format: `${phone}-stream`, url: '//films/a.mp4' }));
const frames = ['android', 'iphone'].map((format) => ({ format, url: '//pictures/frame' }));
const mobileImage = { defaultHost: 'pictures', endpoint: 'shop', name: 'still' };

test.each([
  ['its first frame', { videos: [...films, ...frames], mobileImage }, /pictures\/frame$/],
  ['its picture, without a first frame', { videos: films, mobileImage }, /pictures\/i\/shop\/still/],
  ['nothing, without any picture', { videos: films }, /^$/],
])('a film that does not play shows %s', (_, delivered, address) => {
  configuration.change({ isVideoBannerEnabled: false });
  const banner = readModel(Banner, {
    bannerType: 'VIDEO',
    medias: getMedia({ bannerType: 'VIDEO', ...delivered }),
  });
  expect(hasVideoBanner(banner)).toBe(false);
  expect(pictureOf(banner)).toMatch(address);
});
