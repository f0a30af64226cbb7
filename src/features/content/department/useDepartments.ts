import { useEffect, useState, useSyncExternalStore } from 'react';
import { useOnLateReturn } from '@/components/base/useOnLateReturn';
import {
  type DepartmentHost,
  type DepartmentLoader,
  type DepartmentState,
  departmentLoader,
} from './departmentLoader';
import { useSignInChange } from './useSignInChange';

/** A screen's own loader with its state. */
export function useDepartments(host: DepartmentHost): [DepartmentState, DepartmentLoader] {
  const [loader] = useState(() => departmentLoader(host));
  useEffect(() => loader.close, [loader]);
  useSignInChange(loader.reloadPage);
  useOnLateReturn(loader.reloadPage);
  return [useSyncExternalStore(loader.subscribe, loader.getState), loader];
}
