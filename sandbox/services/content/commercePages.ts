/** The Hybris back end's own pages, menus and small facts. */
import type { Hono } from 'hono';
import { findProduct, hybrisCode } from '../../catalogue/catalogue';
import type { Language, Product } from '../../catalogue/types';
import { boughtProducts } from '../../orders/boughtProducts';
import { Refusal } from '../../Refusal';
import { writeReview, writtenReviews } from '../../reviews/reviews';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsShopper, needsToken } from '../hybris/access';
import { languageOf } from '../hybris/calls';
import { refuse } from '../hybris/refuse';
import { picturesOf } from '../search/pictureAddress';
import { contentByKey } from './contentItem';
import { departmentsOf } from './departments';
import { type Edition, editionOf, say } from './Edition';

interface Delivered {
  slots?: { slotId: string; contentTypes?: Record<string, unknown>[] }[];
  items?: { name: string; url: string }[];
}

interface Picture {
  defaultHost: string;
  endpoint: string;
  name: string;
}

type Fields = Record<string, unknown>;

function bannerOf(protocol: string, banner: Fields): Fields {
  const { defaultHost, endpoint, name } = banner.mobileImage as Picture;
  const [urlLink] = (banner.urlLinkList as string[] | undefined) ?? [];
  return {
    name: (banner._meta as { name: string }).name,
    bannerTitle: banner.bannerTitle,
    medias: [{ url: `${protocol}//${defaultHost}/i/${endpoint}/${name}` }],
    urlLink,
    urlLinkList: [urlLink],
    templateData: banner.templateData,
    startTime: '2025-12-31T18:30:00Z',
  };
}

/** A page of the content service, in the form that the app's page model has. */
function pageOf(pageId: string, { slots = [], items }: Delivered, protocol: string): Fields {
  if (items) {
    const buttons = items.map(({ name, url }) => ({ deptName: name, url }));
    return { slots: [{ slotId: `${pageId}-Slot`, components: [{ buttons }] }] };
  }
  const banners = (list: unknown) =>
    ((list as Fields[] | undefined) ?? []).map((banner) => bannerOf(protocol, banner));
  return {
    slots: slots.map(({ slotId, contentTypes = [] }) => ({
      slotId,
      components: contentTypes.map((contentType) => ({
        type: contentType.type,
        title: contentType.title,
        link: contentType.link,
        layoutName: contentType.mobileLayoutname,
        responsiveRow: contentType.responsiveRow,
        responsiveColumn: contentType.responsiveColumn,
        products: contentType.productCodes,
        rotatingImagesData: banners(contentType.rotatingImagesData),
        trendingBanners: banners(contentType.trendingBanners),
      })),
    })),
  };
}

const pageNode = (
  edition: Edition,
  path: string,
  words: [en: string, ar: string],
  iconLeft = '',
): Fields => ({
  nodeId: path.slice(1),
  nodeType: 'STATIC',
  title: say(edition, { en: words[0], ar: words[1] }),
  navigationData: path,
  iconLeft,
});

/** The editors' entries in the account's menu. */
const accountPages = (edition: Edition): Fields => ({
  nodeId: 'account',
  nodeType: 'STATIC',
  title: say(edition, { en: 'My account', ar: 'حسابي' }),
  childNodes: [
    pageNode(edition, '/contact-us', ['Contact us', 'اتصل بنا'], 'contact-us-menu'),
    pageNode(edition, '/help', ['Questions and answers', 'أسئلة وأجوبة'], 'faq-menu'),
    pageNode(edition, '/privacy-policy', ['Privacy policy', 'سياسة الخصوصية'], 'Privacy'),
  ],
});

const morePages = (edition: Edition): Fields => ({
  nodeId: 'more',
  nodeType: 'MORE',
  title: say(edition, { en: 'More', ar: 'المزيد' }),
  iconLeft: 'Info-circle',
  childNodes: [
    {
      nodeId: 'services',
      nodeType: 'STATIC',
      title: say(edition, { en: 'Services', ar: 'خدماتنا' }),
      childNodes: [
        pageNode(edition, '/click-and-collect', ['Click & Collect', 'الاستلام من المتجر']),
        pageNode(edition, '/size-charts', ['Size guide', 'دليل المقاسات']),
      ],
    },
    {
      nodeId: 'company',
      nodeType: 'STATIC',
      title: say(edition, { en: 'About us', ar: 'من نحن' }),
      childNodes: [
        pageNode(edition, '/blog', ['Blog', 'المدونة']),
        pageNode(edition, '/catalogue', ['Catalogue', 'الكتالوج']),
      ],
    },
  ],
});

const menuOf = (edition: Edition): Fields => {
  const nodes = departmentsOf(edition).map(({ key, category }) => ({
    nodeId: category.code,
    nodeType: 'DEPARTMENT',
    title: say(edition, category.name),
    navigationData: `/department/${key}`,
    childNodes: [],
  }));
  const childNodes = [accountPages(edition), ...nodes, morePages(edition)];
  return { navNodes: [{ nodeId: 'root', nodeType: 'ROOT', title: 'root', childNodes }] };
};

const SHOP = '/v2/:site/:language';

export function commercePageRoutes(app: Hono<SandboxEnv>): void {
  const editionFrom = (site: string, language: string, url: string) =>
    editionOf(site, language === 'ar' ? 'ar' : ('en' as Language), `${new URL(url).host}/svc/images`);

  app.post(`${SHOP}/cmsPage`, async (c) => {
    const { site, language } = c.req.param();
    const edition = editionFrom(site, language, c.req.url);
    const pageId = String((await c.req.parseBody()).pageId ?? '');
    const content = edition && contentByKey(pageId, edition.language, edition.pictures);
    if (!content) return refuse(c, 404, 'CMSItemNotFoundError', `There is no page ${pageId}`);
    return c.json(pageOf(pageId, content, new URL(c.req.url).protocol));
  });

  app.get(`${SHOP}/navigation`, (c) => {
    const { site, language } = c.req.param();
    const edition = editionFrom(site, language, c.req.url);
    return c.json(edition ? menuOf(edition) : { navNodes: [] });
  });
  app.get(`${SHOP}/stock/sse`, (c) => c.json({ isSSEActive: true }));
  /** Purchases without a review. */
  const REVIEWS = `${SHOP}/users/:userId/productreviews`;
  app.get(REVIEWS, needsToken, (c) => {
    const { email = '' } = shopperOf(c) ?? {};
    const judged = writtenReviews(c.var.world).filter(({ owner }) => owner === email);
    const open = boughtProducts(c.var.world, email).filter(
      ({ id }) => !judged.some(({ product }) => product === id),
    );
    const address = picturesOf(c.req.url);
    const pictureOf = ({ colours: [{ media }] }: Product) =>
      media.find(({ type }) => type === 'image')?.picture;
    return c.json({
      productToReview: open.map((product) => ({
        code: hybrisCode(product, product.id),
        name: product.name[languageOf(c)],
        imageUrl: address(pictureOf(product), 240, 360),
      })),
    });
  });
  app.post(REVIEWS, needsShopper, async (c) => {
    const body: { productCode?: string; rating?: number; comment?: string } = await c.req.json();
    const { productCode = '', rating, comment: text = '' } = body;
    const product = findProduct(productCode);
    if (!product) throw new Refusal('unknown product', productCode);
    const { email, firstName } = shopperOf(c)!;
    const review = { product: product.id, owner: email, author: firstName, title: '', text };
    writeReview(c.var.world, { ...review, language: languageOf(c), stars: Number(rating) });
    return c.json({}, 201);
  });
}
