import { model, text } from './model';

export class PromotionData extends model('PromotionData', { promotionType: text() }) {}
