import { type ReactNode, type Ref, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { BackArrow } from '@/components/toolbar/BackArrow';
import { BackPressHandler } from '@/components/toolbar/BackPressHandler';
import { CustomNavToolbar } from '@/components/toolbar/CustomNavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { InlineLoadingOverlay } from '../components/InlineLoadingOverlay';
import { CollapsibleToolBar } from './CollapsibleToolBar';
import { BAR, nextPageScroll, type PageScroll } from './pageScroll';

const AT_TOP: PageScroll = { showNavBar: false, showTitle: false, isShowingBottomView: false };

interface Props {
  navigation: AppNavigation;
  brand: string;
  name: string;
  onBackPress: () => void;
  /** Dims the page and blocks touches. */
  isLocked?: boolean;
  /** Buttons at the end of the bar, and over the pictures. */
  renderRight: (isFloating: boolean) => ReactNode;
  gallery: ReactNode;
  pictureHeight: number;
  children: ReactNode;
  /** Draws the lower part. `isReached` is true once the shopper has scrolled there. */
  renderBottom: (isReached: boolean) => ReactNode;
  footer: ReactNode;
  ref?: Ref<ScrollView>;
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
  renderBottom,
  footer,
  ref,
}: Props) {
  const [scroll, setScroll] = useState<PageScroll>(AT_TOP);
  const bottomFrom = useRef(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const measures = { pictureHeight, bottomFrom: bottomFrom.current };
    setScroll((previousScroll) => nextPageScroll(nativeEvent.contentOffset.y, measures, previousScroll));
  };

  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <BackPressHandler navigation={navigation} onBack={onBackPress} />
      <View style={styles.content}>
        <InlineLoadingOverlay visible={isLocked} style={styles.whole}>
          <CollapsibleToolBar ref={ref} toolBar={gallery} toolBarHeight={pictureHeight} onScroll={onScroll}>
            <View style={styles.column}>{children}</View>
            <View
              onLayout={({ nativeEvent: { layout } }) => {
                // Reached when its start comes up from below the screen, which is about one picture high.
                bottomFrom.current = Math.max(1, layout.y - pictureHeight);
              }}
              style={styles.bottom}
            >
              {renderBottom(scroll.isShowingBottomView)}
            </View>
          </CollapsibleToolBar>
        </InlineLoadingOverlay>
        <View style={styles.bar}>
          {scroll.showNavBar ? (
            <CustomNavToolbar
              title={scroll.showTitle ? brand || name : ''}
              subTitle={scroll.showTitle && brand ? name : ''}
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
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, overflow: 'hidden' },
  whole: { flex: 1 },
  // White, because the pictures stay behind it.
  bottom: { backgroundColor: colors.white },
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
