/*
 * Draws the department menu bar over an optional picture and ties both to the page's scrolling.
 * The picture's opacity is an animated value, so it fades without a render, while the bar gets
 * another design once the page has left its top.
 */
import { type ComponentProps, useSyncExternalStore } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { DepartmentMenuBar } from '../menu/DepartmentMenuBar';
import type { HomeScroll } from './homeScroll';

interface Props extends ComponentProps<typeof DepartmentMenuBar> {
  scroll: HomeScroll;
}

/** The department menu, with the editors' designs for a page at its top and a scrolled one. */
export function ScrollingMenu({ scroll, design, ...menu }: Props) {
  // The snapshot has to be the same object until something changes, or React would keep rendering;
  // both designs are taken from the props as they are.
  const currentDesign = useSyncExternalStore(
    scroll.subscribe,
    () => (scroll.get().isAway && design?.scrolled) || design,
  );
  return (
    <View>
      {design?.picture && (
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: scroll.fade }]}>
          <Picture source={design.picture} style={styles.picture} testID="menuPicture" />
        </Animated.View>
      )}
      <DepartmentMenuBar {...menu} design={currentDesign} />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
