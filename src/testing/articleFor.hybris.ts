/** The article to add to the basket. */
export const articleFor = async (code: string, quantity: number) => ({ code, quantity });
