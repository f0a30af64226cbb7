import { lazy, Suspense } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { AutomationUtils } from '@/components/AutomationUtils';
import { FontIcon } from '@/components/text/FontIcon';
import { createStyles } from '@/theme/createStyles';

// Loaded later, because the basket is unknown before the tabs are shown.
const BasketBadge = lazy(() => import('./BasketBadge'));

interface Props {
  /** A glyph of the icon font. */
  name: string;
  color?: string;
  /** A picture that replaces the glyph. */
  imagePath?: ImageSourcePropType;
  badge?: boolean;
  /** The library draws each icon twice; screen readers skip the copy. */
  isCopy?: boolean;
}

/** The icon of a bottom tab, with the number of pieces in the basket where a badge is asked for. */
export function TabBarIcon({ name, color, imagePath, badge, isCopy = false }: Props) {
  const label = `lbl${name}Icon`;
  return (
    <View aria-hidden={isCopy}>
      {imagePath ? (
        <Image {...AutomationUtils.testPropsCarousal(label)} source={imagePath} style={styles.image} />
      ) : (
        <FontIcon {...AutomationUtils.testProps(label)} name={name} size={24} color={color} />
      )}
      {badge && (
        <Suspense fallback={null}>
          <BasketBadge />
        </Suspense>
      )}
    </View>
  );
}

const styles = createStyles(() => ({ image: { width: 24, height: 24 } }));
