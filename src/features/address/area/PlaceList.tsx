import { useMemo, useRef } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { LetterIndex } from './LetterIndex';
import { groupIntoAlphabetSections } from './letterSections';

/** A region, an area or a country in a list: its name and its code. */
export interface Place {
  name: string;
  code: string;
}

/** Shorter lists need no letters. */
const WORTH_LETTERS = 12;

interface Props<Item extends Place> {
  places: Item[];
  chosenCode?: string;
  onPress: (place: Item) => void;
  /** Prefix of each row's test id. */
  testPrefix: string;
}

/** Places by name; long lists in sections, with their letters beside them. */
export function PlaceList<Item extends Place>({ places, chosenCode, onPress, testPrefix }: Props<Item>) {
  const scroll = useRef<ScrollView>(null);
  const tops = useRef<number[]>([]);
  const hasLetters = places.length >= WORTH_LETTERS;
  const sections = useMemo(
    () =>
      hasLetters
        ? groupIntoAlphabetSections(places)
        : [{ title: '', index: 0, data: [...places].sort((a, b) => a.name.localeCompare(b.name)) }],
    [places, hasLetters],
  );

  return (
    <View style={styles.whole}>
      <ScrollView ref={scroll} contentContainerStyle={styles.content}>
        <ChoiceGroup role="radiogroup">
          {sections.map(({ title, data, index }) => (
            <View
              key={title}
              onLayout={({ nativeEvent }) => {
                tops.current[index] = nativeEvent.layout.y;
              }}
            >
              {hasLetters && (
                <Text type="small" textType="bold" style={styles.letter}>
                  {title}
                </Text>
              )}
              {data.map((place) => (
                <Touchable
                  key={place.code || place.name}
                  role="radio"
                  aria-checked={place.code === chosenCode}
                  onPress={() => onPress(place)}
                  style={styles.row}
                  testID={`${testPrefix} ${place.name}`}
                >
                  <Text type="medium" style={styles.name}>
                    {place.name}
                  </Text>
                  {place.code === chosenCode && (
                    <FontIcon name="check" size={16} color={theme.colors.aquaTwo} />
                  )}
                </Touchable>
              ))}
            </View>
          ))}
        </ChoiceGroup>
      </ScrollView>
      {hasLetters && (
        <LetterIndex
          sectionData={sections}
          onPressLetter={(index) => scroll.current?.scrollTo({ y: tops.current[index], animated: true })}
        />
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  whole: { flex: 1 },
  content: { paddingBottom: 32 },
  letter: {
    paddingHorizontal: layout.screenPadding,
    paddingVertical: 6,
    backgroundColor: colors.snow,
    color: colors.gray,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    marginHorizontal: layout.screenPadding,
    paddingEnd: 16,
    borderBottomWidth: 1,
    borderColor: colors.silver,
  },
  name: { flex: 1 },
}));
