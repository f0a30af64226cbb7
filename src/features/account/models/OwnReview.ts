import { any, model, number, text } from '@/models/model';

/** The shopper's own review of a product. Others see it once the shop has approved it. */
export class OwnReview extends model('OwnReview', {
  id: text(),
  product: any<{ id?: string; code?: string; name?: string } | undefined>(),
  productName: text(),
  rating: number(),
  headline: text(),
  comment: text(),
  date: text(),
  /** "PENDING", "APPROVED" or a word for refused. */
  status: text(),
}) {
  /** Some services name the product in its own record. */
  get productName(): string {
    return super.productName || (this.product?.name ?? '');
  }
}
