/** Default callbacks. */
export const FunctionUtils = {
  noop: (): void => {},
  noopAsync: <Value>(value: Value): Promise<Value> => Promise.resolve(value),
  onCallback: (_result?: unknown): void => {},
};
