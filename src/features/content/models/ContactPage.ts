import { any, list, model, text } from '@/models/model';
import type { DeliveredImage } from '../transform/DeliveredContent';

/** A way to reach the shop. */
class Contact extends model('Contacts', {
  name: text(),
  headline: text(),
  description: text(),
  url: text(),
  image: any<DeliveredImage | undefined>(),
}) {}

class ContactComponent extends model('ContactUsComponent', {
  title: text(),
  contacts: list(() => Contact),
}) {}

class ContactSlot extends model('ContactUsSlot', {
  slotId: text(),
  components: list(() => ContactComponent).key('contentTypes'),
}) {}

/** The page that editors write about reaching the shop. */
export class ContactPage extends model('ContactUsPage', { slots: list(() => ContactSlot) }) {
  private firstComponent(slot: string): ContactComponent | undefined {
    return this.slots.find(({ slotId }) => slotId === slot)?.components[0];
  }

  get heading(): string {
    return this.firstComponent('heading-slot')?.title ?? '';
  }

  get contacts(): Contact[] {
    return this.firstComponent('contactus-slot')?.contacts ?? [];
  }
}
