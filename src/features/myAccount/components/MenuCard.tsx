import { View } from 'react-native';
import { NavigationRow } from '@/components/list/NavigationRow';
import type { GlyphName } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Row {
  title: string;
  navigationData: string;
  /** Editors may name an icon that the app doesn't have. None is drawn then. */
  iconLeft?: string;
  newFlag?: boolean;
}

/** Details beside a row's title. */
export interface RowDetails {
  isNewFlag?: boolean;
  description?: string;
  rightText?: string;
}

interface Props<Node> {
  title?: string;
  rows: readonly Node[];
  detailsOf?: (node: Node) => RowDetails;
  onPress: (node: Node) => void;
}

/** Rows that belong together, on a card of their own. */
export const MenuCard = <Node extends Row>({ title, rows, detailsOf, onPress }: Props<Node>) =>
  rows.length > 0 && (
    <View style={styles.card}>
      {title && (
        <Text role="heading" textType="bold" style={styles.title}>
          {title}
        </Text>
      )}
      {rows.map((node, at) => (
        <NavigationRow
          key={node.navigationData + node.title}
          title={node.title}
          iconLeftName={(node.iconLeft || undefined) as GlyphName | undefined}
          isNewFlag={node.newFlag}
          {...detailsOf?.(node)}
          onPress={() => onPress(node)}
          isShowDivider={at < rows.length - 1}
          prefixTestId={`${node.navigationData}_`}
        />
      ))}
    </View>
  );

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, padding: 0, marginHorizontal: layout.screenPadding, overflow: 'hidden' },
  title: { paddingTop: 16, paddingBottom: 4, paddingHorizontal: layout.screenPadding },
}));
