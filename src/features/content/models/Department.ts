import { any, flag, list, model, one, text, values } from '@/models/model';
import type { DeliveredImage } from '../transform/DeliveredContent';
import type { DynamicWidget } from './DynamicWidget';

class Badges extends model('Badges', { isBadgeEnabled: flag(), badges: text() }) {}

/** The floating button of a department. */
export class FabData extends model('FabData', {
  link: any<{ url?: string; linkName?: string }>(() => ({})),
  backgroundImage: any<DeliveredImage | undefined>(),
  smallIcon: any<DeliveredImage | undefined>(),
}) {}

export class DepartmentButton extends model('DepartmentButton', {
  /** The department's name. */
  type: text().key('deptName'),
  /** The department's address, by which screens know it. */
  linkUrlText: text().key('url'),
  departmentBadges: one(() => Badges),
  fabButton: one(() => FabData),
  dynamicWidget: any<DynamicWidget>(() => ({})),
  /** Suggestions that take turns in the search bar. */
  searchPlaceholderTexts: values<{ value: string | null }>(),
}) {}

class DepartmentList extends model('DepartmentList', { buttons: list(() => DepartmentButton) }) {}

class DepartmentSlot extends model('DepartmentSlot', { components: list(() => DepartmentList) }) {}

/** The list of departments, in the form of a page with one slot. */
export class Department extends model('Department', { slots: list(() => DepartmentSlot) }) {
  get buttons(): DepartmentButton[] {
    return this.slots[0]?.components[0]?.buttons ?? [];
  }
}
