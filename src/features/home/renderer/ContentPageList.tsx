import { type ReactElement, type Ref, useMemo } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Drawing } from '@/platform/Drawing';
import { RefreshControl } from '@/platform/RefreshControl';
import { ViewportTracker } from '@/platform/Viewport';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { CMSPage } from '../models/CMSPage';
import { ContentPage, FIRST_SLOTS } from './CMSPageRenderer';
import type { PageFacts } from './PageContext';
import { LaterRowView, PageRowView } from './PageRowView';
import { type PageRow, pageRows } from './pageRows';

interface Props {
  componentData: CMSPage | undefined;
  slotOrder: readonly string[];
  facts: PageFacts;
  isRefreshing?: boolean;
  onRefresh?: () => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  header?: ReactElement;
  footer?: ReactElement;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<FlatList<PageRow>>;
}

/** What opens the page is there at once. */
const renderRow = ({ item, index }: { item: PageRow; index: number }) =>
  index < FIRST_SLOTS ? <PageRowView row={item} /> : <LaterRowView row={item} />;
const keyOf = ({ key }: PageRow) => key;

/** A content page that fills its screen. Only what is near the shopper's eyes is kept drawn. */
export function ContentPageList({
  componentData,
  slotOrder,
  facts,
  isRefreshing = false,
  onRefresh,
  onScroll,
  header,
  footer,
  style,
  ref,
}: Props) {
  const rows = useMemo(() => pageRows(componentData, slotOrder), [componentData, slotOrder]);
  return (
    <ContentPage componentData={componentData} facts={facts}>
      <ViewportTracker>
        <FlatList
          ref={ref}
          data={rows}
          renderItem={renderRow}
          keyExtractor={keyOf}
          initialNumToRender={FIRST_SLOTS}
          maxToRenderPerBatch={1}
          windowSize={Drawing.keptAround}
          ListHeaderComponent={header}
          ListFooterComponent={footer}
          onScroll={onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          refreshControl={
            onRefresh && (
              <RefreshControl
                refreshing={isRefreshing}
                onRefresh={onRefresh}
                tintColor={theme.colors.primaryColor}
                colors={[theme.colors.primaryColor]}
              />
            )
          }
          contentContainerStyle={styles.content}
          style={[styles.list, style]}
          testID="contentPage"
        />
      </ViewportTracker>
    </ContentPage>
  );
}

const styles = createStyles(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 32 },
}));
