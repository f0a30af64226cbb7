/** How codes reach the cart that is shown. */
export interface Codes {
  addCode(code: string): Promise<void>;
  removeCode(code: string): Promise<void>;
}
