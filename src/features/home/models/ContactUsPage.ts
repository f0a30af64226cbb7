import { flag, list, model, one, text } from '@/models/model';

export class ContactsData extends model('ContactsData', { name: text() }) {}

/** A way to reach the shop. */
export class Contacts extends model('Contacts', {
  name: text(),
  headline: text(),
  description: text(),
  url: text(),
  image: one(() => ContactsData),
  title: text(),
}) {}

export class ContactUsComponent extends Contacts.with('ContactUsComponent', {
  contacts: list(() => Contacts),
}) {}

export class ContactUsSlot extends model('ContactUsSlot', {
  components: list(() => ContactUsComponent).key('contentTypes'),
  slotId: text(),
  isRestricted: flag(),
}) {}

export class ContactUsPage extends model('ContactUsPage', {
  pageId: text(),
  pageName: text(),
  slots: list(() => ContactUsSlot).withSetter(),
}) {
  private firstIn(slotId: string): ContactUsComponent | undefined {
    return this.slots.find((slot) => slot.slotId === slotId)?.components[0];
  }

  getContactUsItems(): Contacts[] | undefined {
    return this.firstIn('contactus-slot')?.contacts;
  }

  getContactUsHeading(): string | undefined {
    return this.firstIn('heading-slot')?.title;
  }
}
