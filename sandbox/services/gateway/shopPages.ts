import type { Context, Hono } from 'hono';
import { html } from 'hono/html';
import type { SandboxEnv } from '../../service';

const WORDS = {
  en: {
    dir: 'ltr',
    home: 'Start page',
    text: 'This is a page of the web shop. The app shows it in a frame of its own.',
  },
  ar: {
    dir: 'rtl',
    home: 'الصفحة الرئيسية',
    text: 'هذه صفحة من متجر الويب، يعرضها التطبيق في إطار خاص بها.',
  },
};

/** "/help/how-to-return" is titled "How to return". */
const titleOf = (path: string): string => {
  const name = path.split('/').pop()?.replaceAll('-', ' ') || 'Welcome';
  return name.charAt(0).toUpperCase() + name.slice(1);
};

const sizeRows = Array.from(
  { length: 40 },
  (_, row) => html`<tr><td>${34 + row}</td><td>${80 + row} cm</td></tr>`,
);

/**
 * The web shop's pages, for every link that the configuration names. "size-charts" is a tall one, "moved" leads
 * there, "framed" holds another page.
 */
export function shopPages(app: Hono<SandboxEnv>): void {
  const show = (c: Context<SandboxEnv>) => {
    const { country, language } = c.req.param() as { country: string; language: 'en' | 'ar' };
    const root = c.req.path.slice(0, c.req.path.indexOf(`/${country}/${language}`) + 6);
    const path = c.req.path.slice(root.length);
    if (path === '/moved') return c.redirect(`${root}/size-charts`);
    const { dir, home, text } = WORDS[language];
    return c.html(html`<!doctype html>
      <html lang="${language}" dir="${dir}">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${titleOf(path)}</title>
          <style>
            body { font: 16px/1.5 system-ui, sans-serif; margin: 0; padding: 20px; color: #1f2430; }
            td { padding: 6px 24px 6px 0; border-top: 1px solid #e4e7ec; }
            iframe { width: 100%; height: 240px; border: 1px solid #e4e7ec; }
          </style>
        </head>
        <body>
          <h1>${titleOf(path)}</h1>
          <p>${text}</p>
          ${path === '/size-charts' ? html`<table>${sizeRows}</table>` : ''}
          ${path === '/framed' ? html`<iframe src="${root}/help" title="Help"></iframe>` : ''}
          <p><a href="${root}">${home}</a></p>
        </body>
      </html>`);
  };
  app.get('/:country{[a-z]{2}}/:language{en|ar}', show);
  app.get('/:country{[a-z]{2}}/:language{en|ar}/*', show);
}
