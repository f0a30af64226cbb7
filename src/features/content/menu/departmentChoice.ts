import type { DepartmentButton } from '../models/Department';

export interface DepartmentMenuProps {
  data: readonly DepartmentButton[];
  /** Address of the selected department. */
  selectedDept: string;
  /** Called with the address of a department. */
  onItemPress: (url: string) => void;
}

/** An entry without a name or an address leads nowhere. */
export const isDrawn = ({ type, linkUrlText }: DepartmentButton): boolean =>
  type !== '' && linkUrlText !== '';
