import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import type { DepartmentButton } from '../models/Department';

export interface DepartmentMenuProps {
  data: readonly DepartmentButton[];
  /** Address of the selected department. */
  selectedDept: string;
  /** The entry has what its host asks for: address and floating button. */
  onItemPress: (entry: DepartmentButton, index: number) => void;
}

/** An entry without a name or an address leads nowhere. */
export const isDrawn = ({ type, linkUrlText }: DepartmentButton): boolean =>
  type !== '' && linkUrlText !== '';

/** The time of the choice decides how long it stays the first department; banners are reported under its name. */
export function chooseDepartment({ type }: DepartmentButton, open: () => void): void {
  ConfigHelper.saveTimestamp();
  AnalyticsUtils.setSelectedDeparment(type);
  open();
}
