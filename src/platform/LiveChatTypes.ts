/** What customer care learns of a shopper who asks about an order. */
export interface ChatUser {
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  phoneCountryCode: string;
  language: string;
  /** The country's English name. */
  territory: string;
}

/** The shopper's data for the chat, and the desk that answers. */
export interface ChatVisitor {
  licenseId: string;
  groupId: string;
  name: string;
  email: string;
  /** Topics that lead the chat to the right people. */
  tags: string[];
  userData?: ChatUser;
}
