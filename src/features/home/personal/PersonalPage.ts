import { createContext } from 'react';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import type { CMSPage } from '../models/CMSPage';
import type { Offer } from '../offers/Offer';
import type { Banner } from './addressBannerOf';

/** What the personalisation engine adds to a page for this shopper. */
export interface PersonalPage {
  /** The page with slots that editors wrote for this shopper alone, where there are any. */
  page?: CMSPage;
  offers: readonly Offer[];
  /** Where addresses are of a kind that shoppers have to look up. */
  addressBanner?: Banner;
  /** A campaign that is written as markup; empty for none. */
  html: string;
  /** Known by their `template`: the strategy that editors have asked for. */
  rails: readonly ProductRecommendations[];
}

/** Nothing until the engine has answered. */
export const PersonalContext = createContext<PersonalPage | undefined>(undefined);
