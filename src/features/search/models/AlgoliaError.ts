/** An answer of the search index without results. */
export class AlgoliaError extends Error {
  override name = 'AlgoliaError';

  constructor(
    message: string,
    readonly original: unknown,
  ) {
    super(message);
  }

  override toString(): string {
    return JSON.stringify({ message: this.message, original: this.original });
  }
}
