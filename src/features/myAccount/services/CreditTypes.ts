export interface Movement {
  id: string;
  date: string;
  isSpent: boolean;
  amount: string;
}

export interface Credit {
  /** Whether the back end tells how the credit came about. */
  hasHistory: boolean;
  balance(): Promise<string>;
  history(months: number): Promise<Movement[]>;
}
