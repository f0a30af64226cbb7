import { createContext } from 'react';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import type { CMSSlot } from '../models/CMSPage';
import type { Offer } from '../offers/Offer';
import type { Banner } from './addressBannerOf';

/** The engine's additions to a page for this shopper. */
export interface PersonalPage {
  /** Written by editors for this shopper alone. */
  slots: readonly CMSSlot[];
  offers: readonly Offer[];
  /** For countries whose addresses shoppers have to look up. */
  addressBanner?: Banner;
  /** A campaign that is written as markup; empty for none. */
  html: string;
  /** Known by their `template`: the strategy that editors have asked for. */
  rails: readonly ProductRecommendations[];
}

/** Undefined until the engine has answered. */
export const PersonalContext = createContext<PersonalPage | undefined>(undefined);
