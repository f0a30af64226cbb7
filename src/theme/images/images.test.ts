import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { beforeEach, describe, expect, test } from 'vitest';
import { SHOPS } from '@/config/countries';
import { isHybris } from '@/root';
import { runAs } from '@/testing/runAs';
import { conceptImages, imagesByConcept } from './conceptImages';
import { Images, imageNamed } from './Images';
import type { Picture } from './Picture';
import { pictureSizes } from './pictureSizes';
import { pictureAt } from './pictures';
import { imageSets } from './themeImages';

const assets = `${process.cwd()}/src/assets`;
const fileOf = (picture: { uri: string }) => assets + new URL(picture.uri, 'http://localhost').pathname;

beforeEach(() => runAs());

test('the list of pictures matches the files in their folders', () => {
  for (const [folder, files] of Object.entries(pictureSizes)) {
    const listed = Object.keys(files).map((name) => (name.includes('.') ? name : `${name}.png`));
    expect(readdirSync(`${assets}/${folder}`).sort()).toEqual(listed.sort());
  }
});

test.each(Object.entries(imageSets))('every picture name of %s has a file', (_, names) => {
  for (const name of Object.values(names)) {
    expect(existsSync(fileOf(pictureAt(`img/${name}`)!)), name).toBe(true);
  }
});

test('the concepts’ own pictures have files', () => {
  const maps = Object.entries(imagesByConcept);
  expect(maps.length).toBeGreaterThan(7);
  for (const [name, map] of maps) {
    for (const [key, picture] of Object.entries(map)) {
      expect(existsSync(fileOf(picture as Picture)), `${name}.${key}`).toBe(true);
    }
  }
});

describe('the pictures of a build', () => {
  test.each(Object.keys(SHOPS))('open %s under its own logo', (concept) => {
    runAs({ concept });
    for (const picture of [Images.logo, Images.logoAr, Images.splashScreenImage]) {
      expect(picture.uri).toMatch(new RegExp(`/(concepts|img)/${concept}`));
    }
  });

  test('include a shared picture, or one of the older design, for a name that the concept lacks', () => {
    runAs({ concept: 'pellan' });
    expect(conceptImages().logoRevamp).toBeUndefined();
    expect(Images.logoRevamp).toBe(Images.logo);
    expect(Images.placeHolderImage.uri).toContain(isHybris ? 'pellan-placeholder' : 'img/placeHolderImage');
    expect(imageNamed('nothing')).toBeUndefined();
    expect(pictureAt('img/constructor')).toBeUndefined();
  });
});

test.each(['searchIconWhite', 'ovantiLogoInWidget'])('%s has no dark edges', (name) => {
  const picture = readFileSync(`${assets}/img/${name}.png`).toString('base64');
  const onWhite =
    '<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400"><rect width="400" height="400" fill="#fff"/>' +
    `<image width="400" height="400" href="data:image/png;base64,${picture}"/></svg>`;
  expect(new Resvg(onWhite).render().pixels.findIndex((light) => light < 250)).toBe(-1);
});
