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
  /** 0 takes the donation back. */
  donate(charity: CharityDonation, amount: number): Promise<void>;
  /** Takes back whatever has been given once its turn comes, also what is still on its way now. */
  withdraw(): Promise<void>;
}
