/*
 * Answers for the web shop in one country and language at a time, such as /ae/en/help. A request
 * first meets the routes for returns and rescheduling, then the PDF, and what is left goes to
 * show. That splits the address into a root and a path, asks contentOf for a title and links, and
 * fills one template with them and with the paragraphs from textsOf. The title decides whether a
 * page exists: without one the answer is 404.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { find, findCategory } from '../catalogue/catalogue';
import type { Language, Text } from '../catalogue/types';
import { lookUpShared } from '../lists/lists';
import { page, type SandboxEnv } from '../service';
import type { World } from '../world';
import { rescheduleRoutes } from './reschedule';
import { returnRoutes } from './returns';
import { textsOf } from './shopTexts';
import { webPage } from './webPage';

const t = (en: string, ar: string): Text => ({ en, ar });

const START = t('Start page', 'الصفحة الرئيسية');

/** Titles by path. "size-charts" is very tall, "framed" holds another page, and "careers" refuses to be framed. */
const TITLES: Record<string, Text> = {
  '': t('Welcome', 'أهلًا بك'),
  catalogue: t('Catalogue', 'الكتالوج'),
  blog: t('Blog', 'المدونة'),
  careers: t('Careers', 'الوظائف'),
  'click-and-collect': t('Click & Collect', 'الاستلام من المتجر'),
  help: t('Help', 'المساعدة'),
  'help/returns': t('Returns', 'المرتجعات'),
  'help/shipping': t('Delivery', 'التوصيل'),
  'help/how-to-return': t('How to return', 'كيفية الإرجاع'),
  'contact-us': t('Contact us', 'اتصل بنا'),
  'privacy-policy': t('Privacy policy', 'سياسة الخصوصية'),
  'terms-and-conditions': t('Terms and conditions', 'الشروط والأحكام'),
  'open-books': t('Open Books', 'كتب مفتوحة'),
  sustainability: t('Sustainability', 'الاستدامة'),
  instalments: t('Instalments', 'التقسيط'),
  'gift-card': t('Gift cards', 'بطاقات الهدايا'),
  'gift-card/terms': t('Terms of gift cards', 'شروط بطاقات الهدايا'),
  'program-rules': t('Programme rules', 'قواعد البرنامج'),
  ovanti: t('Ovanti', 'أوفانتي'),
  'short-national-address': t('Short national address', 'العنوان الوطني المختصر'),
  'size-charts': t('Size charts', 'جداول المقاسات'),
  framed: t('A page in a page', 'صفحة داخل صفحة'),
};

/**
 * An address that starts with a slash gets the root put before it, so /careers becomes
 * /ae/en/careers. Any other, such as one with tel:, stays as it is.
 */
type Link = [address: string, text: Text];

/** The page of a list that a shopper has shared, with its products. */
function sharedList(world: World, id: string) {
  const list = lookUpShared(world, id);
  // The catalogue must know each colour of a shared list, or this throws.
  const products = list?.entries.map(({ colour }): Link => [`/p/${colour}`, find(colour)!.product.name]);
  // A list has a single name, so both languages show it. For an unknown id the title stays
  // undefined, which show turns into a 404.
  return { title: list && t(list.name, list.name), links: products };
}

/** Products, categories and shared lists have a page too. */
function contentOf(path: string, world: World): { title?: Text; links?: Link[] } {
  // Only the last two parts count: women/p/123 gives p and 123, while p/1/2 matches nothing.
  // Without a match the empty array leaves kind and code undefined, and the two tables are asked
  // instead.
  const [, kind, code] = /(?:^|\/)(p|c|mylist)\/([^/]+)$/.exec(path) ?? [];
  if (kind === 'p') return { title: find(code)?.product.name };
  if (kind === 'c') return { title: findCategory(code)?.name };
  return kind ? sharedList(world, code) : { title: TITLES[path], links: LINKS[path] };
}

/** Links of the pages: to a path of the shop, or to another app. */
const LINKS: Partial<Record<string, Link[]>> = {
  'contact-us': [
    ['/write-to-us', t('Write to us', 'راسلنا')],
    ['tel:80012345', t('Call us', 'اتصل بنا')],
    ['/careers', t('Work with us', 'اعمل معنا')],
    ['https://wa.me/97180012345', t('Chat on WhatsApp', 'تحدث معنا عبر واتساب')],
  ],
  help: [
    ['/size-charts.pdf', t('Size charts to print', 'جداول المقاسات للطباعة')],
    ['/help/returns', t('Returns', 'المرتجعات')],
    ['/help/shipping', t('Delivery', 'التوصيل')],
    ['/search?q=dress', t('Find a dress', 'ابحث عن فستان')],
    ['/login', t('Sign in', 'تسجيل الدخول')],
  ],
};

/** The smallest valid PDF: one page with a line of text. */
function pdfOf(text: string): string {
  // The text goes in unescaped, so it must have no brackets or backslashes, which have a meaning
  // in a PDF string. It must be plain ASCII too, because lengths and places are counted in
  // characters here and in bytes by a PDF reader.
  const line = `BT /F1 32 Tf 60 720 Td (${text}) Tj ET`;
  const parts = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${line.length} >>\nstream\n${line}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  // The file grows inside map, so each place is taken before its object is added. The header has 9
  // characters, so object 1 starts at 0000000009; it is 49 characters long, so object 2 starts at
  // 0000000058.
  const places = parts.map((part, at) => {
    const place = file.length;
    file += `${at + 1} 0 obj\n${part}\nendobj\n`;
    // An entry must be 20 bytes long, hence the space before the line break.
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const end = `xref\n0 ${parts.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  // The table follows the objects directly, so the length of file is the place where it starts.
  return `${file}${end}trailer\n<< /Size ${parts.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

const sizeRows = Array.from(
  { length: 40 },
  (_, row) => html`<tr><td>${34 + row}</td><td>${80 + row} cm</td></tr>`,
);

function show(c: Context<SandboxEnv>) {
  const { country, language } = c.req.param() as { country: string; language: Language };
  // The root ends after /ae/en, which is 6 characters as both parts have two letters. It keeps
  // whatever stands before them, so links work under a prefix too. The path is the rest:
  // help/returns, or nothing for the start page.
  const root = c.req.path.slice(0, c.req.path.indexOf(`/${country}/${language}`) + 6);
  const path = c.req.path.slice(root.length + 1);
  // This path has no title, so it must be answered before the lookup below.
  if (path === 'moved') return c.redirect(`${root}/size-charts`);
  const content = contentOf(path, c.var.world);
  const title = content.title?.[language];
  if (!title) return c.notFound();
  if (path === 'careers') c.header('x-frame-options', 'DENY');
  // Missing links and empty strings print nothing. The start page has an empty path and so gets no
  // link to itself.
  return c.html(webPage(title, language)`
    <style>
      body { font: 15px/1.6 Lato, 'Noto Sans', 'Noto Sans Arabic', system-ui, sans-serif; padding: 20px 16px 32px; }
      h1 { margin: 0 0 12px; font-size: 22px; line-height: 1.3; }
      p { margin: 0 0 12px; color: #4b5160; }
      nav { margin-top: 20px; border-top: 1px solid #e4e7ec; }
      nav a { display: flex; justify-content: space-between; padding: 14px 2px; border-bottom: 1px solid #e4e7ec; color: inherit; text-decoration: none; }
      nav a::after { content: '›'; color: #6b7280; }
      [dir='rtl'] nav a::after { content: '‹'; }
      table { border-collapse: collapse; }
      td { padding: 6px 24px 6px 0; border-top: 1px solid #e4e7ec; }
      iframe { width: 100%; height: 240px; border: 1px solid #e4e7ec; }
    </style>
    <h1>${title}</h1>
    ${textsOf(path)[language].map((text) => html`<p>${text}</p>`)}
    ${path === 'size-charts' ? html`<table>${sizeRows}</table>` : ''}
    ${path === 'framed' ? html`<iframe src="${root}/help" title="Help"></iframe>` : ''}
    <nav>
      ${content.links?.map(
        ([address, words]) =>
          html`<a href="${address.startsWith('/') ? root + address : address}">${words[language]}</a>`,
      )}
      ${path && html`<a href="${root}">${START[language]}</a>`}
    </nav>`);
}

/** The web shop's pages, for every link that the configuration names. */
export const shop = page('shop', 'Web shop', [], (app) => {
  // Hono tries routes in the order they are added, so these come before the wildcard at the end,
  // which matches deeper paths as well.
  returnRoutes(app);
  rescheduleRoutes(app);
  // Has to stand before the wildcard: no title belongs to size-charts.pdf, so show would answer
  // 404.
  app.get('/:country{[a-z]{2}}/:language{en|ar}/size-charts.pdf', (c) =>
    c.body(pdfOf('Size charts'), 200, { 'content-type': 'application/pdf' }),
  );
  app.get('/:country{[a-z]{2}}/:language{en|ar}', show);
  app.get('/:country{[a-z]{2}}/:language{en|ar}/*', show);
});
