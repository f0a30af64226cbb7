/** An article as the basket takes it. */
export const articleFor = async (code: string, quantity: number) => ({ code, quantity });
