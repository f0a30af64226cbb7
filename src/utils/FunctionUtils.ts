/** Default callbacks. */
export const FunctionUtils = {
  noop: (): void => {},
  onCallback: (_result?: unknown): void => {},
};
