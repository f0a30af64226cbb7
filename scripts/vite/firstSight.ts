import { fileURLToPath } from 'node:url';
import { type InlineConfig, type Plugin, runnerImport } from 'vite';

/** Chunks that every start needs right after the entry. English is the fallback for Arabic, too. */
const FIRST = ['launch', 'en'];
const SIGNS = '{/* signs */}';
const ENTRY = /<script type="module" crossorigin src="([^"]+)"><\/script>/;

const drawSigns = async (settings: InlineConfig): Promise<string> => {
  const file = fileURLToPath(new URL('launchSigns.ts', import.meta.url));
  const { module } = await runnerImport<typeof import('./launchSigns')>(file, {
    configFile: false,
    ...settings,
  });
  return JSON.stringify(module.launchSigns);
};

/**
 * Delays the scripts until the first frame is painted, since they block the page for a while. The one that requests the
 * configuration is separate: the others are evaluated while its request runs.
 */
const afterFirstFrame =
  (requests: string) =>
  (_: string, entry: string): string =>
    `<link rel="modulepreload" crossorigin href="${entry}">
    <script>
      requestAnimationFrame(() => setTimeout(() => Promise.all([import('${requests}'), import('${entry}')])));
    </script>`;

/** Shows the launch screen before the app runs, and sets the order of the scripts. */
export function firstSight(settings: InlineConfig): Plugin {
  let signs: Promise<string> | undefined;
  return {
    name: 'first-sight',
    transformIndexHtml: {
      order: 'post',
      async handler(html, { bundle }) {
        // Only the app's page has a launch screen.
        if (!html.includes(SIGNS)) return html;
        if (bundle && !ENTRY.test(html))
          throw new Error('The built page has no entry script in the expected form');
        signs ??= drawSigns(settings);
        const drawn = await signs;
        const chunks = Object.values(bundle ?? {}).filter((chunk) => chunk.type === 'chunk');
        const pieces = chunks.flatMap(({ isEntry, imports }) => (isEntry ? imports : []));
        const next = chunks.filter(({ name }) => FIRST.includes(name)).map(({ fileName }) => fileName);
        const requests = chunks.find(({ name }) => name === 'first')?.fileName;
        return {
          html: html.replace(SIGNS, () => drawn).replace(ENTRY, afterFirstFrame(`./${requests}`)),
          // The browser loads them together with the entry script, not after it.
          tags: [...pieces, ...next].map((fileName) => ({
            tag: 'link',
            attrs: { rel: 'modulepreload', crossorigin: true, href: `./${fileName}` },
            injectTo: 'head' as const,
          })),
        };
      },
    },
  };
}
