import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { RemoteSvg } from '@/platform/RemoteSvg';
import { createStyles } from '@/theme/createStyles';
import { signOf } from '@/theme/images/signOf';
import { signSize } from './signSize';

/** Signs with the name below the picture are drawn higher, so that it can be read. */
const sized = ({ width, height }: { width: number; height: number }) => {
  const shown = width > height ? 18 : 36;
  return { width: (shown * width) / height, height: shown };
};

interface Props {
  /** Address of the concept's logo; the app's own one when missing. */
  source: string;
  title: string;
  code: string;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Heads the lines of one concept. */
export function BasketGroupHeader({ source, title, code, containerStyles }: Props) {
  const own = signOf(code);
  return (
    <View role="heading" aria-level={2} aria-label={title} style={[styles.header, containerStyles]}>
      {source ? (
        <RemoteSvg uri={source} {...sized(signSize(code))} testID="imgLogo" />
      ) : own ? (
        <Picture source={own} resizeMode="contain" style={sized(own)} testID="imgLogo" />
      ) : (
        <Text textType="bold" testID="lblTitle">
          {title}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(() => ({ header: { paddingTop: 16 } }));
