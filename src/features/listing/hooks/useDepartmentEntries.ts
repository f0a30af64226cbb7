import { useEffect, useState } from 'react';
import { type DepartmentEntry, loadDepartments } from '@/features/search/services/departments';
import { Logger } from '@/utils/Logger';

/** Empty until they are there; a search works without them. */
export function useDepartmentEntries(): DepartmentEntry[] {
  const [departments, setDepartments] = useState<DepartmentEntry[]>([]);
  useEffect(() => {
    let isShown = true;
    loadDepartments().then(
      (entries) => isShown && setDepartments(entries),
      (error) => Logger.info('No departments', error),
    );
    return () => {
      isShown = false;
    };
  }, []);
  return departments;
}
