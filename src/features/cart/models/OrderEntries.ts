import { list, model } from '@/models/model';
import { Entries } from './Entries';

export class OrderEntries extends model('orderEntries', { orderEntries: list(() => Entries) }) {}
