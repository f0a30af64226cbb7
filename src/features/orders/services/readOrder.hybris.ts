import { readModel } from '@/models/model';
import { Order } from '../models/Order';
import { readHybrisOrder } from './readHybrisOrder';

/** An order as the back end tells it. */
export const readOrder = (json: object): Order => readModel(Order, readHybrisOrder(json));
