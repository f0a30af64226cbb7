import type { UnknownAction } from '@reduxjs/toolkit';
import type { BasePathParams } from '@/api/CommonService';
import { ProductDetailRepository } from '@/features/product/services/ProductDetailRepository';
import { ProductActions } from '@/features/product/state/ProductActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { ProductDetail } from '@/models/ProductDetail';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';

/** A product as features hold it, whatever model they read it into. */
export interface AskedProduct {
  code?: string;
  baseProductPK?: string;
  baseProduct?: string;
  colorVariantCode?: string;
  sku?: string;
  url?: unknown;
  categories?: { code: string }[];
  departmentId?: string;
  isDropShip?: boolean;
  isConLoc?: boolean;
}

export interface ProductRequest {
  pathParams: BasePathParams & { productId: string };
  params: { appId: string; fields: string; userId?: string; deviceId?: string };
}

const state = () => StoreProviderService.getStore()?.getState() ?? {};

/** What recommendations ask of other features, each at one place. */
export const neighbours = {
  isSignedIn: (): boolean => UserSelector.isUserLoggedIn(state()),
  /** The shopper's number at the back end, never the e-mail address; nothing for guests. */
  customerId(): string | undefined {
    const profile = UserSelector.getUserProfile(state());
    return (isHybris ? profile?.overview?.customerId : profile?.id) || undefined;
  },
  getProduct: (request: ProductRequest): Promise<ProductDetail> =>
    ProductDetailRepository.getProduct(request),
  getVariantDetails: (request: ProductRequest): Promise<ProductDetail> =>
    ProductDetailRepository.getVariantDetails(request),
  /** Records in the product slice that a variant's details did not come. */
  getVariantDetailsFailure: (message: string): UnknownAction =>
    ProductActions.getVariantDetailsFailure(message),
};
