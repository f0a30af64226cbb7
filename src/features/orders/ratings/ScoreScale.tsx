/*
 * Draws the scores as radio buttons in one or two rows, above a line of words with a sad and a
 * happy face. The caller holds the chosen score, and a press just reports a number through
 * `onPress`. The band of a score sets its background. The style for the selected cell comes last
 * in the list, so that it replaces that colour.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

const SCORES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
/**
 * A number of cells, not a score: in two rows, the first holds 0 to 5 and the second 6 to 10.
 */
const FIRST_ROW = 6;

/**
 * Both limits belong to the lower band: 6 is still low, 8 is still middle, and 9 is the first high
 * score.
 */
const bandOf = (score: number) => (score <= 6 ? 'low' : score <= 8 ? 'middle' : 'high');

interface Props {
  /**
   * Undefined, or a number off the scale such as -1, selects no cell. 0 is a score, so this can't
   * be tested for truthiness.
   */
  selected?: number;
  onPress: (score: number) => void;
}

/** Scores from 0 to 10, coloured from bad to good. */
export function ScoreScale({ selected, onPress }: Props) {
  const { t } = useTranslation();
  const rows = ConfigHelper.isNewNPSRatingChanges()
    ? [SCORES]
    : [SCORES.slice(0, FIRST_ROW), SCORES.slice(FIRST_ROW)];
  return (
    <View style={styles.scale}>
      <View role="radiogroup" aria-label={t('myAccount:rateExperince')} style={styles.rows}>
        {rows.map((row) => (
          <View key={row[0]} style={styles.row}>
            {row.map((score) => (
              <Touchable
                key={score}
                role="radio"
                aria-checked={score === selected}
                onPress={() => onPress(score)}
                style={[
                  styles.cell,
                  styles[bandOf(score)],
                  score === 0 && styles.first,
                  score === 10 && styles.last,
                  score === selected && styles.selected,
                ]}
                testID={`score_${score}`}
              >
                <Text textType="bold" maxFontSizeMultiplier={1.5} style={score === selected && styles.light}>
                  {score}
                </Text>
              </Touchable>
            ))}
          </View>
        ))}
      </View>
      <View style={styles.ends}>
        <Picture source={Images.sadFaceEmoji} style={styles.face} />
        <Text type="small" style={styles.word}>
          {t('myAccount:veryDisappointed')}
        </Text>
        <Text type="small">{t('myAccount:extremelyHappy')}</Text>
        <Picture source={Images.happyFaceEmoji} style={styles.face} />
      </View>
    </View>
  );
}

/**
 * Start and end corners follow the reading direction, so the rounded edges stay on the outside in
 * right-to-left layouts too.
 */
const styles = createStyles(({ colors }) => ({
  scale: { gap: 10 },
  rows: { gap: 4 },
  row: { flexDirection: 'row', gap: 2 },
  cell: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  low: { backgroundColor: colors.blushPink },
  middle: { backgroundColor: colors.blushBeige },
  high: { backgroundColor: colors.mintGreen },
  selected: { backgroundColor: colors.darkOrange },
  light: { color: colors.white },
  first: { borderTopStartRadius: 4, borderBottomStartRadius: 4 },
  last: { borderTopEndRadius: 4, borderBottomEndRadius: 4 },
  ends: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { flex: 1 },
  face: { width: 18, height: 18 },
}));
