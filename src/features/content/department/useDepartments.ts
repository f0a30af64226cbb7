import { useEffect, useState, useSyncExternalStore } from 'react';
import { useLatest } from '@/components/base/useLatest';
import {
  type DepartmentHost,
  type DepartmentLoader,
  type DepartmentState,
  departmentLoader,
} from './departmentLoader';
import { useReaderChange } from './useReaderChange';

/** A screen's own loader with its state. */
export function useDepartments(host: DepartmentHost): [DepartmentState, DepartmentLoader] {
  const latest = useLatest(host);
  const [loader] = useState(() =>
    departmentLoader({
      pageType: host.pageType,
      openLink: (url) => latest.current.openLink(url),
      onList: (list) => latest.current.onList?.(list),
      onOpen: (url, id) => latest.current.onOpen?.(url, id),
      onShown: (id) => latest.current.onShown?.(id),
    }),
  );
  useEffect(() => loader.close, [loader]);
  useReaderChange(loader.refresh);
  return [useSyncExternalStore(loader.subscribe, loader.getState), loader];
}
