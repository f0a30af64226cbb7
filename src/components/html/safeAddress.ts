const isControl = (letter: string): boolean => letter <= ' ' || (letter >= '\u007f' && letter <= '\u009f');

/**
 * The address of a link in foreign content; undefined unless it opens a page, a mail or a call. Browsers ignore blanks
 * inside a scheme, so they are removed before the check.
 */
export function safeAddress(address: string | undefined): string | undefined {
  const clean = [...(address ?? '')].filter((letter) => !isControl(letter)).join('');
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(clean)?.[1].toLowerCase();
  if (!clean || clean.startsWith('#')) return undefined;
  if (scheme && !['https', 'http', 'mailto', 'tel'].includes(scheme)) return undefined;
  return clean;
}
