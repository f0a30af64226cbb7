/*
 * Shows a dropdown's options in a pop-up beside its face. The parent controls it through the
 * anchor: a rectangle opens the menu, undefined removes it. Each opening mounts the inner
 * component anew, so the highlight starts at the chosen option. Keys and pointer move the same
 * highlight, and a choice is only reported.
 */
import { useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, Pressable, useWindowDimensions, View } from 'react-native';
import { useInsets } from '@/components/base/useInsets';
import { Backdrop } from '@/components/modal/Backdrop';
import { PopUp } from '@/components/modal/PopUp';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { Drawing } from '@/platform/Drawing';
import { Focus } from '@/platform/Focus';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { noRing } from '../fieldStyles';
import type { Option } from '../Option';
import { useOptionKeys } from './useOptionKeys';

/**
 * The least height of a row, from which the menu's height is estimated. Real rows can be higher,
 * and then the list scrolls.
 */
const ROW = 48;
const EDGE = 8;

interface Props {
  /** Place of the dropdown's face in the window. The menu is open while there is one. */
  anchor: LayoutRectangle | undefined;
  /** The dropdown's name. */
  name?: string;
  data: Option[];
  value?: Option['value'];
  /**
   * The menu doesn't close itself after a choice. The parent has to clear the anchor.
   */
  onChoose: (value: Option['value']) => void;
  onClose: () => void;
}

/** The menu of Android: it opens at the face, chooses with one press and closes at a press beside it. */
export function OptionMenu({ anchor, name, ...menu }: Props) {
  return (
    <PopUp visible={anchor !== undefined} onClose={menu.onClose} aria-label={name}>
      {anchor && <OpenMenu anchor={anchor} {...menu} />}
    </PopUp>
  );
}

function OpenMenu({ anchor, data, value, onChoose, onClose }: Props & { anchor: LayoutRectangle }) {
  const window = useWindowDimensions();
  const insets = useInsets();
  // This is -1 if no option has the value. The highlight then starts at the first row, while no
  // row is drawn as chosen.
  const chosen = data.findIndex((option) => option.value === value);
  const [at, setAt] = useState(Math.max(0, chosen));
  const rows = useRef<ScrollView>(null);
  const list = useRef<View>(null);
  /** Long labels need higher rows. */
  const places = useRef<LayoutRectangle[]>([]);
  const { listProps, optionProps } = useOptionKeys({
    data,
    at,
    // Only the keys scroll. Hovering just moves the highlight, or the rows would slide away under
    // the pointer.
    onMove: (place) => {
      setAt(place);
      bringIntoView(place);
    },
    // With an empty list there is no option at this place, and nothing is reported.
    onChoose: () => data[at] && onChoose(data[at].value),
  });

  const above = anchor.y - insets.top - EDGE;
  const below = window.height - insets.bottom - anchor.y - anchor.height - EDGE;
  // Three options need 3 * 48 + 16 = 160. Long lists stop at half the window or at the larger gap
  // beside the face, whichever is smaller.
  const height = Math.min(data.length * ROW + 2 * EDGE, window.height / 2, Math.max(above, below));
  // If the menu doesn't fit below, it fits above, because its height never exceeds the larger gap.
  // In a window of 800 without insets, a face at 600 with height 48 leaves 144 below. Five options
  // need 256, so the menu starts at 344 and ends at the face.
  const top = below >= height ? anchor.y + anchor.height : anchor.y - height;
  const width = Math.min(Math.max(anchor.width, 160), window.width - 2 * EDGE);
  // Aligns the menu with the face's left edge, or its right one in right-to-left layouts, then
  // keeps it 8 from the window's sides. In a window of 360, a menu of 160 for a face at 300 moves
  // to 192.
  const x = Math.max(
    EDGE,
    Math.min(I18nService.isRTL ? anchor.x + anchor.width - width : anchor.x, window.width - width - EDGE),
  );

  function bringIntoView(index: number): void {
    const row = places.current[index];
    // Centres the row: one at 480 with height 48 in a menu of 400 scrolls to 304. A row that
    // hasn't been measured yet is skipped.
    if (row) rows.current?.scrollTo({ y: row.y - (height - row.height) / 2, animated: false });
  }
  // Runs once after mounting, so the keys reach the list without a press on it first.
  useEffect(() => Focus.moveTo(list.current), []);

  // The backdrop comes first so that the menu lies above it and presses on options don't close the
  // menu.
  return (
    <>
      <Backdrop onPress={onClose} style={undefined} />
      <View ref={list} {...listProps} style={[noRing, styles.menu, { top, width, height }, Drawing.left(x)]}>
        <ScrollView ref={rows} contentContainerStyle={styles.rows}>
          {data.map((option, index) => (
            <Pressable
              key={option.value}
              {...optionProps(index)}
              onLayout={({ nativeEvent }) => {
                places.current[index] = nativeEvent.layout;
                // Rows have no known place before their layout, so the first scroll to the chosen
                // option has to happen here.
                if (index === at) bringIntoView(at);
              }}
              android_ripple={{ color: 'rgba(0,0,0,0.08)' }}
              onPress={() => onChoose(option.value)}
              onHoverIn={() => setAt(index)}
              style={[styles.row, index === at && styles.current]}
              testID={`lbl+${option.value}`}
            >
              <Text
                type="medium"
                textType={index === chosen ? 'bold' : 'normal'}
                style={[styles.label, index === chosen && { color: theme.colors.primaryColor }]}
              >
                {option.label}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  menu: {
    position: 'absolute',
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(0,0,0,0.2)',
  },
  rows: { paddingVertical: EDGE },
  row: { minHeight: ROW, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  current: { backgroundColor: colors.whiteSmoke },
  label: { flexShrink: 1 },
}));
