import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  title: string;
  onPress: () => void;
}

/** Looks like the field that it opens. */
export const SearchButton = ({ title, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.field} testID="btnSearchPlace">
    <FontIcon
      name={PlatformUtils.isIOS() ? 'search' : 'android-search'}
      size={18}
      color={theme.colors.gray}
    />
    <Text isQuiet>{title}</Text>
  </Touchable>
);

const styles = createStyles(({ colors, layout }) => ({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    marginHorizontal: layout.screenPadding,
    marginVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: colors.snow,
  },
}));
