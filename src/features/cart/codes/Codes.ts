export interface Codes {
  addCode(code: string): Promise<void>;
  removeCode(code: string): Promise<void>;
}
