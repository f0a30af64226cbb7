import { model, number, text } from '@/models/model';

/** What delivery costs in a part of the country. */
export class DeliveryZone extends model('DeliveryZone', {
  zone: text(),
  deliveryCharge: number().orNothing(),
  gdmsDeliveryCharge: number().orNothing(),
  gdmsFreeDeliveryThreshold: number().orNothing(),
}) {}

export class ZoneOfArea extends model('ZoneOfArea', { areaCode: text(), zone: text() }) {}
