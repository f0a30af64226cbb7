/**
 * Names of our own without which nobody can buy anything: docs/services.md begins with them. By the title of their
 * chapter; each is a call or a record, the names in it, and what happens when the service has other names.
 */
export const confirmFirst: Record<string, { where: string; names: string; otherwise: string }[]> = {};
