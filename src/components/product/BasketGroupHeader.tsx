import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { ReadAsOne } from '@/components/wrappers/ReadAsOne';
import { Picture } from '@/platform/Picture';
import { RemoteSvg } from '@/platform/RemoteSvg';
import { createStyles } from '@/theme/createStyles';
import { logoFor } from '@/theme/images/logoFor';
import { logoSize } from './logoSize';

/** Logos with the name below the picture are drawn higher, so that the name can be read. */
const fitLogo = ({ width, height }: { width: number; height: number }) => {
  const shownHeight = width > height ? 18 : 36;
  return { width: (shownHeight * width) / height, height: shownHeight };
};

interface Props {
  /** Address of the concept's logo; without it the built-in one is shown. */
  source: string;
  title: string;
  code: string;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Heading over one concept's lines. */
export function BasketGroupHeader({ source, title, code, containerStyles }: Props) {
  const bundledLogo = logoFor(code);
  return (
    <ReadAsOne role="heading" aria-level={2} aria-label={title} style={[styles.header, containerStyles]}>
      {source ? (
        <RemoteSvg uri={source} {...fitLogo(logoSize(code))} testID="imgLogo" />
      ) : bundledLogo ? (
        <Picture source={bundledLogo} resizeMode="contain" style={fitLogo(bundledLogo)} testID="imgLogo" />
      ) : (
        <Text textType="bold" testID="lblTitle">
          {title}
        </Text>
      )}
    </ReadAsOne>
  );
}

const styles = createStyles(() => ({ header: { paddingTop: 16 } }));
