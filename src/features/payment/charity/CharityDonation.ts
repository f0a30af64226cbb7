/** The charity, and the amounts that can be added. */
export interface CharityDonation {
  pk: string;
  name: string;
  headLine: string;
  logo?: string;
  /** The charity's own page. */
  descriptionLink?: string;
  prices: { value: number }[];
}

export interface CharityApi {
  get(): Promise<CharityDonation>;
  /** 0 removes the donation. */
  donate(charity: CharityDonation, amount: number): Promise<void>;
  /** Removes the donation after all earlier changes, even one that is still being sent. */
  withdraw(): Promise<void>;
}
