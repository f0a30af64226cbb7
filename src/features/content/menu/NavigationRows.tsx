import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { AnyConceptLogo } from '@/components/image/AnyConceptLogo';
import { Divider } from '@/components/list/Divider';
import { NavigationRow } from '@/components/list/NavigationRow';
import { Text } from '@/components/text/Text';
import type { Mover } from '@/navigation/mover';
import type { NavigationNode } from '@/navigation/NavigationNode';
import { openMenuEntry } from '@/navigation/openMenuEntry';
import { createStyles } from '@/theme/createStyles';
import { CONCEPT_NAMES } from '@/utils/conceptNames';
import { isValidUrl } from '@/utils/isValidUrl';

/** Entries with this id are a heading. */
const BRANDS = 'shop-dept-brands';

/** A brand's entry is called "shop-dept-brands-tillo", in Pellan's own menus "pwtillo". */
function brandOf(nodeId: string): string | undefined {
  if (nodeId.startsWith(`${BRANDS}-`)) return nodeId.slice(BRANDS.length + 1);
  const name = nodeId.toLowerCase().replace(/^pw/, '');
  return Object.hasOwn(CONCEPT_NAMES, name) ? name : undefined;
}

interface Props {
  nodes: readonly NavigationNode[];
  navigation: Mover;
}

interface RowProps {
  node: NavigationNode;
  onPress: () => void;
}

function Row({ node, onPress }: RowProps) {
  const { nodeId, title, image, newFlag } = node;
  if (nodeId === BRANDS) {
    return (
      <Text type="large" role="heading" style={styles.heading}>
        {title}
      </Text>
    );
  }
  const brand = brandOf(nodeId);
  if (brand) {
    return (
      <Touchable onPress={onPress} aria-label={title} style={styles.brand}>
        <AnyConceptLogo code={brand} address={image} style={styles.logo} />
      </Touchable>
    );
  }
  const hasIcon = isValidUrl(image.replace(/\s/g, '-'));
  return (
    <NavigationRow
      title={title}
      picture={hasIcon ? image : undefined}
      isNewFlag={newFlag}
      onPress={onPress}
    />
  );
}

/** Menu entries below each other. */
export const NavigationRows = ({ nodes, navigation }: Props) => (
  <View>
    {nodes.map((node, at) => (
      <View key={at}>
        <Divider />
        <Row node={node} onPress={() => openMenuEntry(node, navigation)} />
      </View>
    ))}
    <Divider />
  </View>
);

const styles = createStyles(({ layout }) => ({
  heading: { paddingHorizontal: layout.screenPadding, paddingVertical: 12 },
  brand: { height: 72, justifyContent: 'center', paddingHorizontal: layout.screenPadding },
  logo: { width: 120, height: 36 },
}));
