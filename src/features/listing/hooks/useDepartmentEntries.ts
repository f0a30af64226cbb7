import { useEffect, useState } from 'react';
import { type DepartmentEntry, loadDepartments } from '@/features/search/services/departments';
import { Logger } from '@/utils/Logger';

/** Missing until they are there, and empty when they don't come: a search works without them. */
export function useDepartmentEntries(): DepartmentEntry[] | undefined {
  const [departments, setDepartments] = useState<DepartmentEntry[]>();
  useEffect(() => {
    let isShown = true;
    const show = (entries: DepartmentEntry[]) => isShown && setDepartments(entries);
    loadDepartments().then(show, (error) => {
      Logger.info('No departments', error);
      show([]);
    });
    return () => {
      isShown = false;
    };
  }, []);
  return departments;
}
