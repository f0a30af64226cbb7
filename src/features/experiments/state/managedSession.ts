/** The engine's mark for a shopper whom it has sent to the other search, until it has been reported back. */
export const managedSession = { impressionId: '' };
