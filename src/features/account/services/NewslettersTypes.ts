/** One of the group's shops, and whether it may write to the shopper. */
export interface Newsletter {
  code: string;
  name: string;
  /** Address of the logo. */
  imageUrl?: string;
  /** Name of the choice at the back end. */
  subscriptionColumnName: string;
  isSelected: boolean;
}

export interface Newsletters {
  load(email: string): Promise<Newsletter[]>;
  save(newsletters: Newsletter[], email: string): Promise<unknown>;
}
