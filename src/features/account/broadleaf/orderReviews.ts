import { BLCustomerClient } from '@/api/broadleaf/BLCustomerClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';

interface Asked {
  customerId: string;
  orderId: string;
}

export interface ProductJudgement {
  productId: string;
  rating: number;
  comment?: string;
}

const reviews = <Answer>(method: string, { customerId }: Asked, more: object): Promise<Answer> =>
  BLCustomerClient.instance.request<Answer>(
    {
      method,
      url: `api/customer/customers/${encodeURIComponent(customerId)}/reviews`,
      headers: blHeaders.context(),
      ...more,
    },
    { promises: 'record' },
  );

/** Reviews of products, and of products that were bought together. */
export const orderReviews = {
  getReviewsForOrder: (asked: Asked) =>
    reviews<{ content?: ProductJudgement[] }>('get', asked, { params: { orderId: asked.orderId } }),
  postProductReviews: ({ customerId, orderId, reviews: given }: Asked & { reviews: ProductJudgement[] }) =>
    reviews<{ status: string }>(
      'post',
      { customerId, orderId },
      { data: { customerId, orderId, reviews: given } },
    ),
};
