import { View } from 'react-native';
import { NavigationRow } from '@/components/list/NavigationRow';
import type { MenuNode } from '@/features/account/accountMenus';
import { createStyles } from '@/theme/createStyles';

interface Props {
  rows: readonly MenuNode[];
  onPress: (node: MenuNode) => void;
}

/** Rows that belong together, on a card of their own. */
export const MenuCard = ({ rows, onPress }: Props) =>
  rows.length > 0 && (
    <View style={styles.card}>
      {rows.map((node, at) => (
        <NavigationRow
          key={node.navigationData + node.title}
          title={node.title}
          iconLeftName={node.iconLeft}
          onPress={() => onPress(node)}
          isShowDivider={at < rows.length - 1}
          prefixTestId={`${node.navigationData}_`}
        />
      ))}
    </View>
  );

const styles = createStyles(({ colors, layout }) => ({
  card: {
    marginHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
    borderRadius: 12,
    overflow: 'hidden',
  },
}));
