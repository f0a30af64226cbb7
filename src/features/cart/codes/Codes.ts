/** Enters and removes codes on the shown cart. */
export interface Codes {
  addCode(code: string): Promise<void>;
  removeCode(code: string): Promise<void>;
}
