/*
 * Finds what makes a root's first scripts large. It builds the root in memory, picks the chunks
 * that its page names, groups their modules by package or app folder, and compares the groups'
 * zipped sizes.
 */
import { gzipSync } from 'node:zlib';
import { build, type Rolldown } from 'vite';
import { appConfig, type Root } from '../vite/appConfig';

/** The package of a module, or its folder in the app. */
function partOf(id: string): string {
  const [, path] = /.*node_modules\/(.*)/.exec(id) ?? [];
  if (path) return path.split('/', path.startsWith('@') ? 2 : 1).join('/');
  const parts = id.replace(/.*\/(src|web)\//, '$1/').split('/');
  // src/features/cart/List.tsx counts as src/features/cart, but src/ui/Button.tsx as src/ui.
  return parts.slice(0, parts[1] === 'features' ? 3 : 2).join('/');
}

/** Largest parts of the scripts that a root's page loads at once, with their share. */
export async function entryParts(root: Root): Promise<{ name: string; share: number }[]> {
  const config = appConfig(root);
  const built = await build({ ...config, logLevel: 'error', build: { ...config.build, write: false } });
  const { output } = built as Rolldown.RolldownOutput;
  const page = output.find(({ fileName }) => fileName === 'index.html') as Rolldown.OutputAsset;
  const scripts = output.filter(
    (file) => file.type === 'chunk' && String(page.source).includes(file.fileName),
  );
  const parts = new Map<string, string>();
  for (const [id, { code }] of (scripts as Rolldown.OutputChunk[]).flatMap(({ modules }) =>
    Object.entries(modules),
  )) {
    const part = partOf(id);
    parts.set(part, (parts.get(part) ?? '') + (code ?? ''));
  }
  // Parts zipped alone don't add up to the size of the zipped chunks, so only their proportions
  // are returned.
  const packed = [...parts].map(([name, code]) => ({ name, share: gzipSync(code).length }));
  const whole = packed.reduce((sum, { share }) => sum + share, 0);
  return packed
    .map(({ name, share }) => ({ name, share: share / whole }))
    .sort((one, other) => other.share - one.share);
}
