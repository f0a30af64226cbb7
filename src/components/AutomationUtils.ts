/** Marks a control for tests of the running app. */
const testProps = (id: string) => ({ testID: id });

export const AutomationUtils = {
  testProps,
  /** Test props for parts that repeat inside a row. Screen readers skip them. */
  testPropsCarousal: (id: string) => ({ testID: id, accessible: false }),
};

export { testProps };
