import { list, model, one } from '@/models/model';
import { Region } from '@/models/Region';
import { StoreModel } from '@/models/StoreModel';

class Regions extends model('Regions', { regions: list(() => Region) }) {}

/** All stores of a country, with its regions. */
export class StoreLocator extends model('StoreLocator', {
  pointOfServicess: list(() => StoreModel),
  regions: one(() => Regions),
}) {}
