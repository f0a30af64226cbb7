import { View } from 'react-native';
import { lazyPart } from '@/components/base/lazyPart';
import { FontIcon } from '@/components/text/FontIcon';

// Loaded later, because the basket is unknown before the tabs are shown.
const BasketBadge = lazyPart(async () => (await import('./BasketBadge')).BasketBadge);

interface Props {
  /** A glyph of the icon font. */
  name: string;
  color?: string;
  badge?: boolean;
  /** The library draws each icon twice; screen readers skip the copy. */
  isCopy?: boolean;
}

/** The icon of a bottom tab, with the number of pieces in the basket where a badge is asked for. */
export function TabBarIcon({ name, color, badge, isCopy = false }: Props) {
  return (
    <View aria-hidden={isCopy}>
      <FontIcon testID={`lbl${name}Icon`} name={name} size={24} color={color} />
      {badge && <BasketBadge />}
    </View>
  );
}
