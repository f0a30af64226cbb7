import type { PropsWithChildren } from 'react';
import { type TextStyle, View } from 'react-native';
import { ScaledImage } from '@/components/image/ScaledImage';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { CMSComponent } from '../models/CMSComponent';

interface Props extends PropsWithChildren {
  component: CMSComponent;
  ink?: TextStyle;
}

/** The centred heading of a section. Editors choose the sizes of its texts. */
export function CentredHeading({ component, ink, children }: Props) {
  const { title, titleStyleDesign, header, headerImage, description, descStyleDesign } = component;
  const picture = headerImage.medias[0]?.url ?? '';
  return (
    <View style={styles.heading}>
      {title !== '' && (
        <Text
          textType="bold"
          role="heading"
          style={[styles.text, titleStyleDesign === 'sec_title' ? styles.smallTitle : styles.title, ink]}
        >
          {title}
        </Text>
      )}
      {header !== '' && (
        <Text type="large" textType="bold" style={[styles.text, ink]}>
          {header.toUpperCase()}
        </Text>
      )}
      {picture !== '' && <ScaledImage uri={picture} width={Math.round((theme.viewport.width * 2) / 3)} />}
      {description !== '' && (
        <Text
          type={descStyleDesign === 'sec_desc' ? undefined : 'small'}
          style={[styles.text, descStyleDesign === 'sec_desc' && styles.description, ink]}
        >
          {description}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  heading: { alignItems: 'center', gap: 8, paddingHorizontal: layout.screenPadding, paddingBottom: 16 },
  text: { textAlign: 'center' },
  title: { fontSize: 20, lineHeight: 26 },
  smallTitle: { fontSize: 18, lineHeight: 24 },
  description: { fontSize: 16, lineHeight: 22 },
}));
