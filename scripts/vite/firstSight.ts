import { fileURLToPath } from 'node:url';
import { type InlineConfig, type Plugin, runnerImport } from 'vite';

/** Chunks that every start needs after `main.ts`. English is the fallback for Arabic, too. */
const FIRST = ['start', 'launch', 'en'];
const SIGNS = '{/* signs */}';

const drawSigns = async (settings: InlineConfig): Promise<string> => {
  const file = fileURLToPath(new URL('launchSigns.ts', import.meta.url));
  const { module } = await runnerImport<typeof import('./launchSigns')>(file, {
    configFile: false,
    ...settings,
  });
  return JSON.stringify(module.launchSigns);
};

/** Shows the launch screen before the app runs, and loads all scripts of the start at once. */
export function firstSight(settings: InlineConfig): Plugin {
  let signs: Promise<string> | undefined;
  return {
    name: 'first-sight',
    transformIndexHtml: {
      order: 'post',
      async handler(html, { bundle }) {
        // Only the app's page has a launch screen.
        if (!html.includes(SIGNS)) return html;
        signs ??= drawSigns(settings);
        const drawn = await signs;
        const chunks = Object.values(bundle ?? {}).filter((chunk) => chunk.type === 'chunk');
        const next = chunks.filter(({ name }) => FIRST.includes(name));
        const files = new Set(next.flatMap(({ fileName, imports }) => [fileName, ...imports]));
        return {
          html: html.replace(SIGNS, () => drawn),
          tags: [...files].map((fileName) => ({
            tag: 'link',
            attrs: { rel: 'modulepreload', crossorigin: true, href: `./${fileName}` },
            injectTo: 'head' as const,
          })),
        };
      },
    },
  };
}
