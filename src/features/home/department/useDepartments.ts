import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { UserSelector } from '@/features/session/state/UserSelector';
import {
  type DepartmentHost,
  type DepartmentLoader,
  type DepartmentState,
  departmentLoader,
} from './departmentLoader';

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

  // Pages differ for members and guests.
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const reader = useRef(isSignedIn);
  useEffect(() => {
    if (reader.current !== isSignedIn) loader.refresh();
    reader.current = isSignedIn;
  }, [isSignedIn, loader]);

  return [useSyncExternalStore(loader.subscribe, loader.getState), loader];
}
