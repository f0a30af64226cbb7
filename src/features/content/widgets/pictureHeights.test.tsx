import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { renderScreen } from '@/testing/render';
import { CMSPage } from '../models/CMSPage';
import { CMSPageRenderer } from '../renderer/CMSPageRenderer';

const banner = (name: string, more?: object) => ({
  medias: [{ url: `https://pictures.test/${name}` }],
  ...more,
});

const draw = (component: object) => {
  const page = readModel(CMSPage, { slots: [{ slotId: 'Slot1', components: [component] }] });
  return renderScreen(() => (
    <CMSPageRenderer componentData={page} slotOrder={[]} facts={{ openLink: () => {} }} />
  ));
};

const pictures = () => screen.getAllByTestId<HTMLImageElement>('iScaledImage');

function load(picture: HTMLImageElement, naturalWidth: number, naturalHeight: number): void {
  Object.defineProperties(picture, {
    naturalWidth: { value: naturalWidth },
    naturalHeight: { value: naturalHeight },
  });
  fireEvent.load(picture);
}

/** Heights of the frames as parts of their widths. */
const ratios = () =>
  pictures().map((picture) => {
    const { width, height, minHeight } = picture.parentElement?.style ?? {};
    const drawnHeight = Math.max(...[height, minHeight].map((size) => Number.parseFloat(size || '0')));
    return Number((drawnHeight / Number.parseFloat(width ?? '')).toFixed(1));
  });

test.each([
  ['flat', undefined, 0.2],
  ['flat-under-words', { templateData: { templateId: 'bannerTemplate' } }, 0.6],
])('a %s picture is as high as its content needs', async (name, more, ratio) => {
  await draw({ type: 'QRTTrendingCarouselComponent', trendingBanners: [banner(name, more)] });
  load(pictures()[0], 1000, 200);
  expect(ratios()).toEqual([ratio]);
});

test('a touched row stays as high as it is, although more of its pictures begin to load', async () => {
  const trendingBanners = ['1', '2', '3', '4'].map((name) => banner(name));
  await draw({ type: 'QRTTrendingCarouselComponent', layoutName: '1X1.25', trendingBanners });
  expect(ratios()).toEqual([0.8, 0.8]);
  for (const picture of pictures()) load(picture, 1000, 400);
  fireEvent.touchStart(pictures()[0]);
  expect(ratios()).toEqual([0.4, 0.4, 0.4, 0.4]);
});

test('all slides have the height of the first', async () => {
  const rotatingImagesData = ['first', 'second'].map((name) => banner(name));
  await draw({ type: 'QRTRotatingImagesComponent', rotatingImagesData });
  load(pictures()[1], 1000, 900);
  expect(ratios()).toEqual([0.8, 0.8]);
  load(pictures()[0], 1000, 1200);
  expect(ratios()).toEqual([1.2, 1.2]);
});
