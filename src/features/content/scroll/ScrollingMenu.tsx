import { type ComponentProps, useSyncExternalStore } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { DepartmentMenuBar } from '../menu/DepartmentMenuBar';
import type { HomeScroll } from './homeScroll';

interface Props extends ComponentProps<typeof DepartmentMenuBar> {
  scroll: HomeScroll;
}

/** The department menu, with the editors' designs for a page at its top and a scrolled one. */
export function ScrollingMenu({ scroll, look, ...menu }: Props) {
  const currentLook = useSyncExternalStore(
    scroll.subscribe,
    () => (scroll.get().isAway && look?.scrolled) || look,
  );
  return (
    <View>
      {look?.picture && (
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: scroll.fade }]}>
          <Picture source={look.picture} style={styles.picture} testID="menuPicture" />
        </Animated.View>
      )}
      <DepartmentMenuBar {...menu} look={currentLook} />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
