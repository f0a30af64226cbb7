export interface Credit {
  balance(): Promise<string>;
}
