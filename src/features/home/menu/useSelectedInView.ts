import { useEffect, useRef } from 'react';
import type { LayoutRectangle, ScrollView } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Drawing } from '@/platform/Drawing';

/** Scrolls a row of tabs to the selected one. The tab before it stays in view, to show that there is a way back. */
export function useSelectedInView(selected: number) {
  const row = useRef<ScrollView>(null);
  const sizes = useRef({ row: 0, content: 0 });
  const tabs = useRef<LayoutRectangle[]>([]);

  useEffect(() => {
    const { row: width, content } = sizes.current;
    const before = tabs.current[Math.max(0, selected - 1)];
    if (selected < 0 || !before || content <= width) return;
    const fromStart = I18nService.isRTL ? content - before.x - before.width : before.x;
    const furthest = content - width;
    row.current?.scrollTo({ x: Drawing.scrollTo(Math.min(fromStart, furthest), furthest), animated: true });
  }, [selected]);

  return {
    row,
    setWidth: (width: number) => {
      sizes.current.row = width;
    },
    setContentWidth: (width: number) => {
      sizes.current.content = width;
    },
    setTab: (index: number, place: LayoutRectangle) => {
      tabs.current[index] = place;
    },
  };
}
