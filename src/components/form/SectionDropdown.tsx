import { type ReactNode, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { testProps } from '../AutomationUtils';
import { useTilloLook } from '../base/useTokenLook';
import { TouchableWrapper } from '../button/TouchableWrapper';
import { FontIcon } from '../text/FontIcon';
import RevampAwareText from '../text/RevampAwareText';
import { Text } from '../text/Text';
import type { TextWeight } from '../text/textLook';

interface Words<Message> {
  message: Message;
  style?: StyleProp<TextStyle>;
}

interface Icon {
  /** A glyph of the icon font. */
  source: string;
  size?: number;
}

interface Props {
  title: Words<string>;
  titlePrefixIcon?: Icon;
  titleSuffixIcon?: Icon;
  sectionContent: Words<ReactNode>;
  containerStyles?: StyleProp<ViewStyle>;
  titleTextType?: TextWeight;
  isRedesignEnabled?: boolean;
}

function TitleIcon({ icon }: { icon: Icon | undefined }) {
  const isTillo = useTilloLook();
  if (!icon) return null;
  if (isTillo) return <Picture source={Images.ovantiTLRevamp} style={styles.picture} />;
  return (
    <FontIcon name={icon.source} size={icon.size} color={theme.colors.coolGray} {...testProps(icon.source)} />
  );
}

/** A title that opens what it is about. One root opens it by the arrow alone, the other by the whole. */
export function SectionDropdown({
  title,
  titlePrefixIcon,
  titleSuffixIcon,
  sectionContent,
  containerStyles,
  titleTextType,
  isRedesignEnabled = false,
}: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const toggleSection = () => setExpanded(!isExpanded);
  const isWide = !isHybris && isRedesignEnabled;

  const heading = isWide ? (
    <RevampAwareText style={title.style} {...testProps('txtMessage')}>
      {title.message}
    </RevampAwareText>
  ) : (
    <Text
      type="small"
      textType={isHybris ? undefined : titleTextType}
      style={[styles.title, isHybris && { color: theme.colors.coolGray }, title.style]}
      {...testProps('txtMessage')}
    >
      {title.message}
    </Text>
  );
  const content = (
    <>
      <View style={[styles.row, isWide && styles.spread]}>
        <View style={[styles.heading, isWide && styles.ownWidth]}>
          <TitleIcon icon={titlePrefixIcon} />
          {heading}
          <TitleIcon icon={titleSuffixIcon} />
        </View>
        <TouchableWrapper
          accessible={isHybris}
          {...(isHybris && { 'aria-expanded': isExpanded, 'aria-label': title.message })}
          onPress={toggleSection}
          hitSlop={isWide ? undefined : 12}
          style={!isHybris && !isWide && styles.largeTarget}
        >
          <FontIcon
            name={isExpanded ? 'chevron-up' : 'chevron-down'}
            size={16}
            color={theme.colors.coolGray}
            {...testProps('icoCaret')}
          />
        </TouchableWrapper>
      </View>
      {isExpanded && (
        <View style={!isWide && styles.content} {...testProps('viwContent')}>
          {typeof sectionContent.message === 'string' ? (
            <Text type="small" style={sectionContent.style} {...testProps('txtSection')}>
              {sectionContent.message}
            </Text>
          ) : (
            sectionContent.message
          )}
        </View>
      )}
    </>
  );

  if (isHybris) return <View style={containerStyles}>{content}</View>;
  return (
    <TouchableWrapper aria-expanded={isExpanded} onPress={toggleSection} hitSlop={8} style={containerStyles}>
      {content}
    </TouchableWrapper>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  spread: { width: '100%', justifyContent: 'space-between' },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  ownWidth: { flex: 0, flexShrink: 1 },
  title: { flex: 1 },
  picture: { width: 14, height: 14 },
  largeTarget: { width: 60, height: 50, alignItems: 'flex-end', paddingVertical: 15, marginVertical: -12 },
  content: { marginHorizontal: 28 },
}));
