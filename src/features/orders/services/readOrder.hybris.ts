import { readModel } from '@/models/model';
import { Order } from '../models/Order';

/** An order as the back end tells it. */
export const readOrder = (json: object): Order => readModel(Order, json);
