import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Drawing } from '@/platform/Drawing';
import type { ScrollView } from '@/platform/ScrollView';

/**
 * Scrolls a row of tabs to the selected one when it changes, and whenever the row has new measurements. The tab
 * before it stays visible, as a hint that there are more.
 */
export function useSelectedInView(selected: number) {
  const row = useRef<ScrollView>(null);
  const sizes = useRef({ row: 0, content: 0 });
  const tabs = useRef<LayoutRectangle[]>([]);

  const show = useCallback(() => {
    const { row: width, content } = sizes.current;
    // Tabs that aren't rendered have no position.
    const drawn = tabs.current.slice(0, Math.max(1, selected)).filter(Boolean);
    if (selected < 0 || drawn.length === 0 || width === 0 || content <= width) return;
    const placeOf = ({ x, width: own }: LayoutRectangle) => (I18nService.isRTL ? content - x - own : x);
    // Keeps the same distance at the start as before the first tab.
    const fromStart = placeOf(drawn[drawn.length - 1]) - placeOf(drawn[0]);
    const furthest = content - width;
    row.current?.scrollTo({ x: Drawing.scrollTo(Math.min(fromStart, furthest), furthest), animated: true });
  }, [selected]);
  useEffect(show, [show]);

  return useMemo(
    () => ({
      /** Props of the row's scroll view. */
      row: {
        ref: row,
        onLayout({ nativeEvent }: LayoutChangeEvent) {
          sizes.current.row = nativeEvent.layout.width;
          show();
        },
        onContentSizeChange(width: number) {
          sizes.current.content = width;
          show();
        },
      },
      /** The `onLayout` of a tab. */
      measureTab:
        (index: number) =>
        ({ nativeEvent }: LayoutChangeEvent) => {
          tabs.current[index] = nativeEvent.layout;
          show();
        },
    }),
    [show],
  );
}
