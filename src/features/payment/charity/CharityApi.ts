/** The charity, and the amounts that can be added. */
export interface CharityPartner {
  pk: string;
  name: string;
  headLine: string;
  logo?: string;
  /** The charity's own page. */
  descriptionLink?: string;
  prices: { value: number }[];
}

export interface CharityApi {
  loadPartner(): Promise<CharityPartner>;
  /** 0 removes the donation. */
  donate(charity: CharityPartner, amount: number): Promise<void>;
  /** Removes the donation after all earlier changes, even one that is still being sent. */
  removeDonation(): Promise<void>;
}
