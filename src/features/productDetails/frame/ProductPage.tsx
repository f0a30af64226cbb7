/*
 * Lays out a product page as a scrolling list with a bar on top and a footer beneath. Scroll
 * events from the list go first to the caller's handler, then set two flags that pick what the bar
 * layer shows: round buttons over the pictures, a bar without a title, or a bar with one. The
 * gallery, column, rails and footer come in as ready nodes, so the frame itself keeps no product
 * state beyond those two flags.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { BackArrow } from '@/components/toolbar/BackArrow';
import { BackPressHandler } from '@/components/toolbar/BackPressHandler';
import { CustomNavToolbar } from '@/components/toolbar/CustomNavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { ViewportTracker } from '@/platform/Viewport';
import { createStyles } from '@/theme/createStyles';
import { InlineLoadingOverlay } from '../components/InlineLoadingOverlay';
import { BAR, CollapsibleToolBar } from './CollapsibleToolBar';

interface Props {
  navigation: AppNavigation;
  /**
   * May be empty; the bar then shows the name as its title and leaves the subtitle blank.
   */
  brand: string;
  name: string;
  /**
   * Shared by BackPressHandler and both forms of the bar, so each of them leaves the page the same
   * way.
   */
  onBackPress: () => void;
  /** Dims the page and blocks touches. */
  isLocked?: boolean;
  /** Buttons at the end of the bar, and over the pictures. */
  renderRight: (isFloating: boolean) => ReactNode;
  gallery: ReactNode;
  /**
   * Sets the height of the collapsing block and both scroll thresholds, so it has to match the
   * height at which the gallery is drawn.
   */
  pictureHeight: number;
  children: ReactNode;
  /** Other products, below the column and as wide as the page. */
  rails: ReactNode;
  /**
   * Sits outside the loading overlay, so isLocked doesn't cover it.
   */
  footer: ReactNode;
  /** Props of the list, for those who scroll it. */
  list: Pick<ComponentProps<typeof CollapsibleToolBar>, 'ref' | 'onScroll'>;
}

/** The frame of a product's page: pictures that scroll away under a bar, one column, and a footer that stays. */
export function ProductPage({
  navigation,
  brand,
  name,
  onBackPress,
  isLocked = false,
  renderRight,
  gallery,
  pictureHeight,
  children,
  rails,
  footer,
  list,
}: Props) {
  const [hasBar, setHasBar] = useState(false);
  const [hasTitle, setHasTitle] = useState(false);
  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The caller's handler has to be called here, because this function takes the list's only
    // onScroll slot.
    list.onScroll?.(event);
    const { contentOffset } = event.nativeEvent;
    // The bar comes once the pictures still visible are no taller than the bar: with pictures of
    // 500 and a bar of 56, from 444 on. Setting an unchanged boolean doesn't render the page
    // again.
    setHasBar(contentOffset.y >= pictureHeight - BAR);
    setHasTitle(contentOffset.y >= pictureHeight);
  };

  // The bar layer follows the overlay as its sibling, so it is drawn above the list and its back
  // button stays outside the lock.
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <BackPressHandler navigation={navigation} onBack={onBackPress} />
      <AboveKeyboard>
        <View style={styles.content}>
          <InlineLoadingOverlay visible={isLocked} style={styles.whole}>
            <ViewportTracker>
              <CollapsibleToolBar
                ref={list.ref}
                toolBar={gallery}
                toolBarHeight={pictureHeight}
                onScroll={onScroll}
              >
                <View style={styles.column}>{children}</View>
                {rails}
              </CollapsibleToolBar>
            </ViewportTracker>
          </InlineLoadingOverlay>
          <View style={styles.bar}>
            {hasBar ? (
              <CustomNavToolbar
                title={hasTitle ? brand || name : ''}
                subTitle={hasTitle && brand ? name : ''}
                onBackPress={onBackPress}
                renderRight={renderRight(false)}
              />
            ) : (
              <View style={styles.floating}>
                <BackArrow onBackPress={onBackPress} style={styles.round} />
                {renderRight(true)}
              </View>
            )}
          </View>
        </View>
        {footer}
      </AboveKeyboard>
    </View>
  );
}

/**
 * Both box-none layers let touches between the buttons through to the pictures below.
 */
const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, overflow: 'hidden' },
  whole: { flex: 1 },
  column: {
    backgroundColor: colors.white,
    paddingHorizontal: layout.screenPadding,
    paddingTop: 10,
    paddingBottom: 24,
    gap: 16,
  },
  bar: { position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'box-none' },
  floating: {
    minHeight: BAR,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: layout.screenPadding - 4,
    pointerEvents: 'box-none',
  },
  round: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.white90,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.12,
    shadowRadius: 4,
    elevation: 3,
  },
}));
