import { type DepartmentEntry, loadDepartments } from '@/features/search/services/departments';
import { useAnswerFor } from '@/store/useAnswerFor';

/** Undefined while they load, and empty if that fails: a search works without them. */
export const useDepartmentEntries = (): DepartmentEntry[] | undefined =>
  useAnswerFor('Departments', 'all', loadDepartments, []);
