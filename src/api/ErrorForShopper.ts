/** An error whose message is a text for the shopper. The messages of other errors are written for the log. */
export class ErrorForShopper extends Error {}
