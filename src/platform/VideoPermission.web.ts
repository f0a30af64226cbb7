/** A page reads what it has stored itself without asking. */
export const requestVideoPermission = async (): Promise<boolean> => true;
