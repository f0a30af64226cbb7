import { View } from 'react-native';
import { HtmlText } from '@/components/html/HtmlText';
import { createStyles } from '@/theme/createStyles';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { Section } from './Section';

/** A longer text of the editors. */
export function Paragraph({ component }: WidgetProps) {
  const { openLink } = usePage();
  if (component.paragraph === '') return null;
  return (
    <Section component={component}>
      <View style={styles.text}>
        <HtmlText value={component.paragraph} onLinkPress={openLink} />
      </View>
    </Section>
  );
}

const styles = createStyles(({ layout }) => ({ text: { paddingHorizontal: layout.screenPadding } }));
