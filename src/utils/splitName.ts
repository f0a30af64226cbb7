/** The first word, and all others: family names such as "Al Salem" have several. */
export function splitName(fullName: string): { firstName: string; lastName: string } {
  const [firstName, ...others] = fullName.trim().split(/\s+/);
  return { firstName, lastName: others.join(' ') };
}
