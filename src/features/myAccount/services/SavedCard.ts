/** A card that the shop keeps for the shopper. Its number is masked. */
export interface SavedCard {
  id: string;
  holder: string;
  number: string;
  month: string;
  year: string;
  isDefault: boolean;
  /** Version that the Broadleaf service wants back with a change. */
  version?: number;
  toviUserId?: string;
}

export interface SavedCards {
  load(): Promise<SavedCard[]>;
  prefer(card: SavedCard): Promise<unknown>;
  remove(card: SavedCard): Promise<unknown>;
}
