import { model, number } from './model';

export class GeoPoint extends model('GeoPoint', { latitude: number(), longitude: number() }) {}
