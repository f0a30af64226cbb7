/** Marks a control for tests of the running app. */
const testProps = (id: string) => ({ testID: id });

export const AutomationUtils = {
  testProps,
  /** The same for what is drawn again and again inside a row: not read out as an element of its own. */
  testPropsCarousal: (id: string) => ({ testID: id, accessible: false }),
};

export { testProps };
