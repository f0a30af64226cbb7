import { ScrollView, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';

interface Props {
  badgesData: readonly { title: string; productCode: string }[];
  /** Drops the white notches, which would cover the picture. */
  isOverPicture?: boolean;
}

/** Badges of the product as a row of tickets. */
export const PDPBadgesList = ({ badgesData, isOverPicture = false }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={isOverPicture && styles.toEdge}
    testID="badges"
  >
    {badgesData.map(({ title, productCode }, at) => (
      <View key={`${productCode}-${at}`} style={[styles.ticket, isOverPicture && styles.whole]}>
        {!isOverPicture && <View style={[styles.notch, styles.atStart]} />}
        <Text type="smaller" textType="bold" style={styles.title}>
          {title}
        </Text>
        {!isOverPicture && <View style={[styles.notch, styles.atEnd]} />}
      </View>
    ))}
  </ScrollView>
);

const styles = createStyles(({ colors }) => ({
  list: { flexGrow: 0 },
  toEdge: { paddingEnd: 10 },
  ticket: {
    height: 22,
    justifyContent: 'center',
    marginEnd: 6,
    marginBottom: 4,
    paddingHorizontal: 10,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.lightGray,
    backgroundColor: designTokenUtils.getBackgroundColor('subtle'),
  },
  whole: { borderColor: colors.white, backgroundColor: colors.white },
  title: { color: colors.jaguar },
  // Cut out of the short sides.
  notch: {
    position: 'absolute',
    top: 6,
    width: 8,
    height: 8,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  atStart: { start: -5 },
  atEnd: { end: -5 },
}));
