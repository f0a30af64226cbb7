import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import type { CMSComponent } from '../models/CMSComponent';
import { usePage } from '../renderer/PageContext';
import { CentredHeading } from './CentredHeading';
import { inkOn } from './inkOn';
import { linkOf } from './linkOf';

interface Props extends PropsWithChildren {
  component: CMSComponent;
  backgroundColor?: string;
  /** Colour of the heading. */
  ink?: string;
}

/** A part of a page with its heading, at an even distance from the next. */
export function Section({ component, backgroundColor, ink = inkOn(backgroundColor), children }: Props) {
  const { openLink } = usePage();
  const { title, subtitle, titleStyleDesign } = component;
  const { linkName, url } = linkOf(component);
  const inInk = ink ? { color: ink } : undefined;
  const link = linkName !== '' && (
    <Touchable onPress={() => openLink(url)} hitSlop={8}>
      <Text type="small" textType="bold" style={[styles.link, inInk]}>
        {linkName}
      </Text>
    </Touchable>
  );
  return (
    <View
      testID="viwTrending"
      style={[styles.section, Boolean(backgroundColor) && [styles.coloured, { backgroundColor }]]}
    >
      {titleStyleDesign !== '' ? (
        <CentredHeading component={component} ink={inInk}>
          {link}
        </CentredHeading>
      ) : (
        (title !== '' || subtitle !== '' || link) && (
          <View style={styles.heading}>
            <View style={styles.titles}>
              <Text type="large" textType="bold" role="heading" style={inInk} testID="txtTrending">
                {title}
              </Text>
              {subtitle !== '' && (
                <Text type="small" style={inInk} testID="txtTrendingSub">
                  {subtitle}
                </Text>
              )}
            </View>
            {link}
          </View>
        )
      )}
      {children}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  section: { paddingTop: 28 },
  coloured: { marginTop: 28, paddingTop: 24, paddingBottom: 24 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: layout.screenPadding,
    paddingBottom: 14,
  },
  titles: { flex: 1 },
  link: { color: legible(colors.brandColor) },
}));
