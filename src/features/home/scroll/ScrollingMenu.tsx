import { type ComponentProps, useSyncExternalStore } from 'react';
import { DepartmentMenuBar } from '../menu/DepartmentMenuBar';
import type { HomeScroll } from './homeScroll';

interface Props extends ComponentProps<typeof DepartmentMenuBar> {
  scroll: HomeScroll;
}

/** The departments, in the colours that editors chose for a page at its top and for one that has been scrolled. */
export function ScrollingMenu({ scroll, look, ...menu }: Props) {
  const isAway = useSyncExternalStore(scroll.subscribe, () => scroll.get().isAway);
  return <DepartmentMenuBar {...menu} look={(isAway && look?.scrolled) || look} />;
}
