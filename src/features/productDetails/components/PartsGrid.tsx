import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  parts: readonly { code: string; picture: string }[];
  /** Called for the tile that counts the remaining pictures. */
  onMorePress: () => void;
}

const ROWS = 2;
const COLUMNS = 4;
const GAP = 4;

/** Pictures of the parts of a large package. */
export function PartsGrid({ parts, onMorePress }: Props) {
  const { t } = useTranslation();
  const room = ROWS * COLUMNS;
  const size = (theme.viewport.width - 2 * theme.layout.screenPadding + 2 * GAP) / COLUMNS - 2 * GAP;
  // The last picture is under the count and is included in it.
  const hidden = parts.length > room ? parts.length - room + 1 : 0;
  return (
    <View style={styles.grid} testID="bundleGrid">
      {parts.slice(0, room).map(({ code, picture }, at) => (
        <View key={code} style={[styles.cell, { width: size, height: size }]}>
          <Picture source={picture} style={styles.picture} />
          {hidden > 0 && at === room - 1 && (
            <Touchable
              onPress={onMorePress}
              aria-label={t('discovery:packageParts')}
              style={styles.cover}
              testID="btnMoreParts"
            >
              <Text type="large" textType="bold" style={styles.mark}>{`+${hidden}`}</Text>
            </Touchable>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: 16, marginHorizontal: -GAP },
  cell: { margin: GAP, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.whiteSmoke },
  picture: { width: '100%', height: '100%' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  mark: { color: colors.white },
}));
