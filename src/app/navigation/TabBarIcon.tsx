import { Image, type ImageSourcePropType, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AutomationUtils } from '@/components/AutomationUtils';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { createStyles } from '@/theme/createStyles';
import type { RootState } from '../store/createStore';

interface Props {
  /** A glyph of the icon font. */
  name: string;
  color?: string;
  /** Drawn instead of the glyph. */
  imagePath?: ImageSourcePropType;
  badge?: boolean;
}

/** The icon of a bottom tab, with the number of pieces in the basket where a badge is asked for. */
export function TabBarIcon({ name, color, imagePath, badge }: Props) {
  const count = useSelector((state: RootState) => (badge ? CartSelector.getBasketCount(state) : 0));
  const label = `lbl${name}Icon`;
  return (
    <View>
      {imagePath ? (
        <Image {...AutomationUtils.testPropsCarousal(label)} source={imagePath} style={styles.image} />
      ) : (
        <FontIcon {...AutomationUtils.testProps(label)} name={name} size={24} color={color} />
      )}
      {count > 0 && (
        <View {...AutomationUtils.testProps('basketBadge')} style={styles.badge}>
          <Text type="smaller" textType="bold" allowFontScaling={false} style={styles.count}>
            {count}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  image: { width: 24, height: 24 },
  badge: {
    position: 'absolute',
    top: -6,
    end: -10,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.deepRed,
  },
  count: { color: colors.white, fontSize: 10, lineHeight: 16 },
}));
