import { model, number, text } from '@/models/model';

/** What delivery costs in a part of the country. */
export class DeliveryZone extends model('DeliveryZone', {
  zone: text(),
  deliveryCharge: number().orNothing(),
  gdmsDeliveryCharge: number().orNothing(),
  gdmsFreeDeliveryThreshold: number().orNothing(),
}) {}

/** Where an area belongs. */
export class AreaPlace extends model('AreaPlace', { areaCode: text(), regionCode: text(), zone: text() }) {}
