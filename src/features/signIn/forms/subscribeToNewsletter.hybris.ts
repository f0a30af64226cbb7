/** Does nothing, because the registration includes the newsletter. */
export const subscribeToNewsletter = (_email: string): void => {};
