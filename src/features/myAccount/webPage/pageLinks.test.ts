/*
 * Checks how links on a page of the shop are opened, for addresses within the shop and outside it,
 * and how a page's address is completed. Some expectations depend on the root, because only Hybris
 * limits which origins may open in the page.
 */
import { beforeEach, expect, test } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { pageAddress } from '@/navigation/links/pageAddress';
import { isHybris } from '@/root';
import { linkKindOf, type PageLink } from './pageLinks';

/**
 * A function, so that the address is read while a test runs and not when the module loads.
 */
const home = () => ConfigHelper.getHtmlDomainName();

beforeEach(() => I18nService.init());

test.each<[path: string, PageLink]>([
  ['/help', 'page'],
  ['/help/', 'page'],
  ['/help#returns', 'page'],
  ['/help/returns', 'page'],
  ['/p/12345', 'place'],
  ['/gift-card/777', 'place'],
  ['/search?q=dress', 'place'],
  ['/c/znwomen', 'place'],
  ['/login', 'place'],
  ['/ovanti', 'place'],
  ['/write-to-us', 'place'],
  ['/contact-us', 'ask first'],
  ['/talk-to-us', 'ask first'],
  ['', 'home'],
  ['/terms.pdf', isHybris ? 'page' : 'other app'],
])('within the shop, %s opens: %s', (path, kind) => {
  // The open page is /help, so the same address with a slash or an anchor at its end stays in the
  // page.
  expect(linkKindOf(home() + path, `${home()}/help`)).toBe(kind);
});

test.each<[url: string, PageLink]>([
  ['tel:80012345', 'ask first'],
  ['mailto:care@zento.example', 'place'],
  ['https://wa.me/97180012345', 'other app'],
  ['itms-appss://apps.example/app', 'other app'],
  ['intent://page/1;scheme=fb;end', 'other app'],
  ['https://maker.example/p/12345', 'page'],
  ['http://maker.example/p/12345', isHybris ? 'other app' : 'page'],
  ['javascript:alert(1)', 'nothing'],
  ['JavaScript:alert(1)', 'nothing'],
  ['data:text/html,x', 'nothing'],
  ['https://cdn.amplience.example/i/banner', isHybris ? 'page' : 'nothing'],
])('outside the shop, %s opens: %s', (url, kind) => {
  // A product's path on another host is not a product of the shop, so it must not open a screen.
  expect(linkKindOf(url, `${home()}/help`)).toBe(kind);
});

test('a page’s address can be given as a path or in full', () => {
  const { pathname } = new URL(home());
  // The last two parts of the home address's path: /ae/en would give ae/en. A path that already
  // has them must not get them twice.
  const place = pathname.split('/').slice(-2).join('/');
  expect(['/help', `/${place}/help`, 'help', 'https://x.example/a', ''].map(pageAddress)).toEqual([
    `${home()}/help`,
    `${home()}/help`,
    `${home()}/help`,
    'https://x.example/a',
    home(),
  ]);
});
