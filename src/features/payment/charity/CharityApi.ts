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
  /** Changes the donation after all earlier changes, even one that is still being sent. 0 removes it. */
  setDonation(charity: CharityPartner, amount: number): Promise<void>;
}
