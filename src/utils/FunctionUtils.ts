/** Default callbacks. */
export const FunctionUtils = {
  noop: (): void => {},
};
