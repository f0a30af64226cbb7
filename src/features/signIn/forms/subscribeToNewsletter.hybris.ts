/** The registration itself has told the back end. */
export const subscribeToNewsletter = (_email: string): void => {};
