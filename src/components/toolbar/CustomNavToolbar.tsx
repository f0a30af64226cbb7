import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';
import { inFrame } from '../text/textDesign';
import { BackArrow } from './BackArrow';

interface Props {
  title: string;
  subTitle?: string;
  onBackPress: () => void;
  renderRight?: ReactNode;
}

const inBar = { numberOfLines: 1, ...inFrame };

/** A bar whose title has a second line. */
export const CustomNavToolbar = ({ title, subTitle, onBackPress, renderRight }: Props) => (
  <View style={styles.bar}>
    <BackArrow onBackPress={onBackPress} />
    <View style={styles.titles}>
      {title !== '' && (
        <Text {...inBar} role="heading" aria-level={1} textType="bold" testID="txtToolbarTitle">
          {title}
        </Text>
      )}
      {Boolean(subTitle) && (
        <Text {...inBar} type="small" isQuiet>
          {subTitle}
        </Text>
      )}
    </View>
    {renderRight}
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    gap: 12,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.lightGray,
  },
  titles: { flex: 1 },
}));
