/*
 * The Hybris counterpart, with the same two calls on the shopper's own path.
 */
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import type { RatingService as Service } from './RatingTypes';

/**
 * A function, so that the path is asked for at each call and not once at loading.
 */
const path = () => CommonService.shopperPath('nps');
const params = { fields: 'DEFAULT' };

export const RatingService: Service = {
  // Without a type the parameter is left out altogether.
  getCategories: async (type) =>
    CommerceClient.get(
      await path(),
      { ...params, ...(type && { type }) },
      { apiName: callNames.orders.getRatingCategories, isRepeatable: true },
    ),
  async send({ order, parcel, score, category, subCategory, comment }) {
    // Reasons go by code here, not by id as at Broadleaf.
    const details = {
      orderCode: order,
      consignmentCode: parcel,
      rating: score,
      categoryCode: category?.code,
      subCategoryCode: subCategory?.code,
      comment,
    };
    return CommerceClient.post(await path(), details, params, {
      apiName: callNames.orders.submitNPSRating,
      isRepeatable: true,
    });
  },
};
