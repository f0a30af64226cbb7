/** The editors' texts about the card. Missing parts are left out. */
export interface Words {
  title?: string;
  description?: string;
}

export interface Tile {
  tileBackgroundImage?: { apps?: string };
  smsTitle?: string;
  smsDescription?: string;
  tileTitle?: string;
  tileDescription?: string;
}

export interface CardContent {
  cbccHeaderdata?: Words & { bannerUrl?: { web?: string } };
  cbccKeybenifitsdata?: Words & { benefits?: Words[] };
  howItWorksData?: Words & { tilesInfo?: Tile[] };
  favoriteBrandsData?: Words & {
    /** File names without the language. */
    brandGifUrl?: { brandLogoLeft?: string; brandLogoRight?: string };
    bannerUrl?: { apps?: string };
    bannerText?: string;
  };
  faqData?: Words & { faqs?: Words[]; bannerUrl?: { apps?: string } };
  closingData?: Words;
}
