import { type ReactElement, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, StyleProp, ViewStyle } from 'react-native';
import { LongPage } from '@/platform/LongPage';
import type { PageScroller } from '@/platform/LongPageProps';
import { RefreshControl } from '@/platform/RefreshControl';
import { ViewportTracker } from '@/platform/Viewport';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { BringUpContext, usePageScroll } from '../scroll/pageScroll';
import { ContentPage, type PageProps } from './ContentPage';
import { PageRowView } from './PageRowView';
import { type PageRow, pageRows } from './pageRows';

interface Props extends PageProps {
  slotOrder: readonly string[];
  isRefreshing: boolean;
  onRefresh: () => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  header?: ReactElement;
  footer?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Enough to fill a large phone's screen: they are drawn with the page, the rest follows. */
const FIRST_SLOTS = 5;

const renderRow = (row: PageRow) => <PageRowView row={row} />;
const keyOf = ({ key }: PageRow) => key;

/** A content page that fills its screen. */
export function ContentPageList({
  componentData,
  slotOrder,
  facts,
  isRefreshing,
  onRefresh,
  onScroll,
  style,
  ...headerAndFooter
}: Props) {
  const rows = useMemo(() => pageRows(componentData, slotOrder), [componentData, slotOrder]);
  const page = useRef<PageScroller>(null);
  const { bringUp, follow } = usePageScroll(page);
  return (
    <ContentPage componentData={componentData} facts={facts}>
      <BringUpContext value={bringUp}>
        <ViewportTracker>
          <LongPage
            {...headerAndFooter}
            ref={page}
            onScroll={(event) => {
              follow(event);
              onScroll?.(event);
            }}
            rows={rows}
            keyOf={keyOf}
            renderRow={renderRow}
            firstRows={FIRST_SLOTS}
            refreshControl={
              <RefreshControl
                refreshing={isRefreshing}
                onRefresh={onRefresh}
                tintColor={theme.colors.primaryColor}
                colors={[theme.colors.primaryColor]}
              />
            }
            contentContainerStyle={styles.content}
            style={[styles.list, style]}
            testID="contentPage"
          />
        </ViewportTracker>
      </BringUpContext>
    </ContentPage>
  );
}

const styles = createStyles(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 32 },
}));
