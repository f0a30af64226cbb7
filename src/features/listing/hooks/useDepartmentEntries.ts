import { type DepartmentEntry, loadDepartments } from '@/features/search/services/departments';
import { useOptionalData } from '@/store/useOptionalData';

const NONE: DepartmentEntry[] = [];

/** Undefined while they load, and empty if that fails: a search works without them. */
export const useDepartmentEntries = (): DepartmentEntry[] | undefined =>
  useOptionalData(loadDepartments, 'all', NONE);
