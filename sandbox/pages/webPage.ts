import { html } from 'hono/html';
import type { Language } from '../catalogue/types';

/** The frame and plain look of a page for phones. It goes before a page's own template. */
export const webPage =
  (title: string, language: Language = 'en') =>
  (...content: Parameters<typeof html>) =>
    html`<!doctype html>
    <html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          body { font: 16px/1.5 system-ui, sans-serif; margin: 0; color: #1f2430; }
        </style>
      </head>
      <body>${html(...content)}</body>
    </html>`;
