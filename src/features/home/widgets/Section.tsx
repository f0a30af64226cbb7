/*
 * Wraps a part of a page and puts a heading above its children where there is one to show. A title
 * or a link name is enough for the heading row; a subtitle alone does not bring it up. Pressing
 * the link hands its address to the page's own openLink.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import type { CMSComponent } from '../models/CMSComponent';
import { usePage } from '../renderer/PageContext';

interface Props extends PropsWithChildren {
  /**
   * Just these fields are read, so a caller can pass a small object instead of a whole component.
   * Missing texts must be '' and not undefined, because the checks below compare with ''.
   */
  component: Pick<CMSComponent, 'title' | 'subtitle' | 'link'>;
  backgroundColor?: string;
}

/** A part of a page with its heading, at an even distance from the next. */
export function Section({ component: { title, subtitle, link }, backgroundColor, children }: Props) {
  const { openLink } = usePage();
  return (
    <View style={[styles.section, Boolean(backgroundColor) && { backgroundColor }]}>
      {(title !== '' || link.linkName !== '') && (
        <View style={styles.heading}>
          <View style={styles.titles}>
            <Text type="large" textType="bold" role="heading">
              {title}
            </Text>
            {subtitle !== '' && <Text type="small">{subtitle}</Text>}
          </View>
          {link.linkName !== '' && (
            <Touchable onPress={() => openLink(link.url)} hitSlop={8}>
              <Text type="small" textType="bold" style={styles.link}>
                {link.linkName}
              </Text>
            </Touchable>
          )}
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The titles take all free width, which keeps the link at the far end of the row.
 */
const styles = createStyles(({ colors, layout }) => ({
  section: { paddingTop: 28 },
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
