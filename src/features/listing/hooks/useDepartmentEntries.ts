import { type DepartmentEntry, loadDepartments } from '@/features/search/services/departments';
import { useAnswerFor } from '@/store/useAnswerFor';

/** Missing until they are there, and empty when they don't come: a search works without them. */
export const useDepartmentEntries = (): DepartmentEntry[] | undefined =>
  useAnswerFor('Departments', 'all', loadDepartments, []);
