export interface PersonalPageRequest {
  department: string;
  /** Codes of the page's products. */
  codes: readonly string[];
  /** Strategies of the rails that editors leave to the engine. */
  strategies: readonly string[];
}
