/** Whom the shop talks to, and which of its desks answers. */
export interface ChatVisitor {
  licenseId: string;
  groupId: string;
  name: string;
  email: string;
}
