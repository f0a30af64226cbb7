/** Pages can read their own storage without asking. */
export const requestVideoPermission = async (): Promise<boolean> => true;
