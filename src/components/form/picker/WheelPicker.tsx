import { useEffect, useLayoutEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/components/text/Text';
import { inFrame } from '@/components/text/textDesign';
import { Focus } from '@/platform/Focus';
import { ScrollView } from '@/platform/ScrollView';
import { theme } from '@/theme/theme';
import { LinearGradient } from '../../image/LinearGradient';
import { noRing } from '../fieldStyles';
import type { Option } from '../Option';
import { useOptionKeys } from './useOptionKeys';

const ROW = 36;

interface Props {
  data: Option[];
  /** Index of the middle option. */
  at: number;
  height: number;
  ground: string;
  onTurn: (at: number) => void;
  onChoose: () => void;
}

/** Turns under the finger, the mouse wheel and the arrow keys; a press brings an option to the middle. */
export function WheelPicker({ data, at, height, ground, onTurn, onChoose }: Props) {
  const wheel = useRef<ScrollView>(null);
  const list = useRef<View>(null);
  const isDrawn = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Index of the option that is passing the middle. */
  const place = useRef(at);
  /** True while the wheel turns to an option that is already chosen. Those that pass by don't count. */
  const isGliding = useRef(false);
  const { listProps, optionProps } = useOptionKeys({ data, at, onMove: onTurn, onChoose });

  useLayoutEffect(() => {
    if (!isDrawn.current || (place.current === at && !isGliding.current)) return;
    isGliding.current = true;
    wheel.current?.scrollTo({ y: at * ROW, animated: true });
  }, [at]);
  useEffect(() => {
    Focus.moveTo(list.current);
    return () => clearTimeout(rest.current);
  }, []);

  const takePlace = () => place.current !== at && onTurn(place.current);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    place.current = Math.min(Math.max(Math.round(nativeEvent.contentOffset.y / ROW), 0), data.length - 1);
    // Many press "done" while the wheel is still turning.
    if (!isGliding.current) takePlace();
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      isGliding.current = false;
      takePlace();
    }, 80);
  };

  const margin = (height - ROW) / 2;
  return (
    <View ref={list} style={[noRing, { height }]} {...listProps} testID="dpnValues">
      <View style={[styles.band, { top: margin }]} />
      <ScrollView
        ref={wheel}
        onLayout={() => {
          isDrawn.current = true;
          wheel.current?.scrollTo({ y: at * ROW, animated: false });
        }}
        onScroll={onScroll}
        scrollEventThrottle={16}
        snapToInterval={ROW}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        style={snapping.wheel}
        contentContainerStyle={{ paddingVertical: margin }}
      >
        {data.map(({ label, value }, index) => (
          <Pressable
            key={value}
            {...optionProps(index)}
            onPress={() => onTurn(index)}
            style={[styles.row, snapping.row]}
            testID={`lbl+${value}`}
          >
            <Text
              numberOfLines={1}
              {...inFrame}
              style={[styles.label, index !== at && { color: theme.colors.gray }]}
              textType={index === at ? 'medium' : 'normal'}
            >
              {label}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
      <LinearGradient colors={[ground, `${ground}00`]} style={[styles.fade, { top: 0, height: margin }]} />
      <LinearGradient colors={[`${ground}00`, ground]} style={[styles.fade, { bottom: 0, height: margin }]} />
    </View>
  );
}

/** Phones snap by `snapToInterval`, browsers by style. */
const snapping = {
  wheel: { scrollSnapType: 'y mandatory' } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
};

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    start: 8,
    end: 8,
    height: ROW,
    borderRadius: 8,
    backgroundColor: 'rgba(29,32,39,0.08)',
  },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  label: { fontSize: 20, textAlign: 'center' },
  fade: { position: 'absolute', start: 0, end: 0, pointerEvents: 'none' },
});
