/** The shopper's data for the chat, and the desk that answers. */
export interface ChatVisitor {
  licenseId: string;
  groupId: string;
  name: string;
  email: string;
  /** Topics that lead the chat to the right people. */
  tags: string[];
}
