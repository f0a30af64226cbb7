/** A page with one example of everything that editors can use, for developing widgets. */
import { findCategory, productsIn, special } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import { categoryLink, categoryTiles, scene } from './banners';
import { departmentsOf, scenesOf } from './departments';
import { type Edition, say } from './Edition';
import { markedScene } from './looks';
import { carousel, heroes, messages, paragraph, rail, seeAll, targeted } from './pieces';
import { templateShapes } from './templateShapes';

const LONGEST = 40;
/** Places that the app fills itself. */
const LOCAL = [
  'Monetate-Promo-Strip',
  'HTML-strip',
  'Buy-It-Again-Rail',
  'Review-Banner-Card',
  'staticWebContent-sizes',
];
const HOUR = 3_600_000;
const inHours = (hours: number): string => new Date(Date.now() + hours * HOUR).toISOString();

const isSold = ({ products }: Category): boolean => products.length > 0;

export function specimens(edition: Edition) {
  const [{ key, category }] = departmentsOf(edition);
  const link = categoryLink(category.code);
  const [first, second, third] = scenesOf(edition, key);
  const products = productsIn(category.code);
  const wide = scene(edition, first, link, [750, 420]);
  const tiles = productsOfShelves(edition);

  const split = {
    ...wide,
    urlLinkList: [link, '/offers'],
    urlLinkListAr: ['/ar/offers'],
    templateData: undefined,
  };
  /** A film: its first frame, and its stream on each phone. */
  const { defaultHost, endpoint, name } = wide.mobileImage;
  const film = {
    ...wide,
    bannerType: 'VIDEO',
    videos: ['android', 'iphone'].flatMap((phone) => [
      { format: phone, url: `//${defaultHost}/i/${endpoint}/${name}` },
      { format: `${phone}-stream`, url: `//${edition.pictures.replace('images', 'video')}/banner.mp4` },
    ]),
  };
  const countdown = {
    ...wide,
    templateData: { ...wide.templateData, countDownTimer: { startTime: inHours(-1), endTime: inHours(5) } },
  };

  /** Opens a part of the page below it. */
  const opening = {
    ...wide,
    selectedBannerBackgroundColor: '#F3EEE6',
    trendingCarousel: carousel(edition, 'opened', ['Opened', 'مفتوح'], '2X3', tiles.slice(0, 6)),
  };
  /** Tiles, each of which opens categories below itself. */
  const openers = tiles.slice(0, 8).map((tile, at) => ({
    ...tile,
    selectedBannerBackgroundColor: '#F3EEE6',
    trendingCarousel: carousel(edition, `opened-${at}`, undefined, '2X3', tiles.slice(at, at + 6)),
  }));
  const components: object[] = [
    heroes(edition, [first, second], link),
    carousel(edition, 'split', ['Two halves', 'نصفان'], '1X1', [split]),
    carousel(edition, 'film', ['Film', 'فيلم'], '1X1', [film]),
    carousel(edition, 'hotspots', ['Hotspots', 'نقاط تسوق'], '1X1', [markedScene(edition, second, category)]),
    carousel(edition, 'countdown', ['Countdown', 'عدّ تنازلي'], '1X1', [countdown]),
    carousel(edition, 'small', ['Twenty small tiles', 'عشرون مربعًا صغيرًا'], '1X4', tiles),
    carousel(edition, 'grid', ['Grid', 'شبكة'], '2X3', tiles.slice(0, 7)),
    {
      ...carousel(edition, 'categories', ['Categories', 'فئات'], '1X2.5', tiles),
      type: 'QRTCategoryCarousalComponent',
    },
    {
      ...carousel(edition, 'responsive', undefined, '1X1', [wide]),
      type: 'QRTSimpleResponsiveBannerComponent',
    },
    {
      ...carousel(edition, 'segment', undefined, '1X1.25', [wide, scene(edition, third, link, [750, 420])]),
      type: 'QRTPromotionalSegmentBannerComponent',
    },
    carousel(edition, 'story', ['Our story', 'قصتنا'], '1X2.5', tiles.slice(0, 5), {
      titleStyleDesign: 'sec_title',
      descStyleDesign: 'sec_desc',
      header: say(edition, { en: 'Made to last', ar: 'صُنعت لتدوم' }),
      description: say(edition, {
        en: 'From the first drawing to your home',
        ar: 'من الفكرة الأولى إلى بيتك',
      }),
      backGroundColor: '#1F2430',
    }),
    rail(
      edition,
      'sale',
      ['Flash sale', 'تخفيضات سريعة'],
      [special.soldOut, special.flashSale, ...products],
      {
        showTimer: true,
        timerStartTime: inHours(-2),
        timerEndTime: inHours(6),
        railBGColor: '#FDEDEA',
        timerPillColor: '#D4452B',
        ...seeAll(edition, `/search?q=${encodeURIComponent('Flash Sale')}`),
      },
    ),
    rail(edition, 'rows', ['Rail of two rows', 'شريط من صفين'], products, { mobileLayoutname: '2X2' }),
    messages(edition),
    paragraph(edition, ['Paragraph', 'فقرة'], 'One two three.'),
    targeted(edition, 'top_selling'),
    {
      type: 'QRTAccoridanListComponent',
      _meta: { name: 'accordion' },
      accordions: [
        ...departmentsOf(edition).map((department) => ({
          title: department.category.name.en.toUpperCase(),
          translatedTitle: say(edition, department.category.name),
          subCategories: categoryTiles(
            edition,
            department.category.children.flatMap((code) => findCategory(code) ?? []).filter(isSold),
          ),
          bannersImages: scenesOf(edition, department.key)
            .slice(0, 3)
            .map((stage) => scene(edition, stage, department.category, [750, 420])),
          isBottomBannerAutoScrollEnabled: true,
        })),
        { title: 'EMPTY' },
      ],
    },
    { type: 'QRTMenuNavigationComponent', _meta: { name: 'menu' }, trendingBanners: tiles.slice(0, 3) },
    { type: 'QRTRetailMediaAds', _meta: { name: 'ads' }, retailMediaAds: { enabled: true } },
    { ...carousel(edition, 'openers', undefined, '1X3.5', openers), type: 'QRTDynamicWidget' },
    ...['DepartmentHeroBannerSlot', 'DepartmentWidgetSections', 'DynamicWidgetSlots'].map((type) => ({
      ...carousel(edition, type, undefined, '1X1', [opening]),
      type,
    })),
    { ...carousel(edition, 'strip', undefined, '1X1', [wide]), type: 'Monetate-Rotating-Promo-Strip' },
    carousel(edition, 'templates', ['Templates', 'قوالب'], '1X1', templateShapes(edition, key, link)),
    carousel(edition, 'editorial', undefined, '1X1', [wide], { bannerType: 'Editorial' }),
  ];
  /** Makes the page as long as the longest that editors have published. */
  const more = Array.from({ length: LONGEST - components.length }, (_, at) =>
    at % 2
      ? rail(edition, `more-${at}`, [`Rail ${at}`, `شريط ${at}`], products.slice(at, at + 10))
      : carousel(edition, `more-${at}`, [`Row ${at}`, `صف ${at}`], '2X3', tiles.slice(0, 6)),
  );
  return {
    slots: [
      ...[...components, ...more].map((component, at) => ({
        slotId: `Slot${at + 1}`,
        contentTypes: [component],
      })),
      ...LOCAL.map((slotId) => ({ slotId })),
    ],
  };
}

const productsOfShelves = (edition: Edition) => {
  const tiles = categoryTiles(
    edition,
    departmentsOf(edition).map(({ category }) => category),
  );
  return Array.from({ length: 20 }, (_, at) => tiles[at % tiles.length]);
};
