import { any, model, number, text } from '@/models/model';

/** What the shopper has written of a product. It is shown to others once the shop has read it. */
export class OwnReview extends model('OwnReview', {
  id: text(),
  product: any<{ id?: string; code?: string } | undefined>(),
  productName: text(),
  rating: number(),
  headline: text(),
  comment: text(),
  date: text(),
  /** "PENDING", "APPROVED" or a word for refused. */
  status: text(),
}) {}
