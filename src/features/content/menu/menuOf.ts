import { ConfigHelper } from '@/config/ConfigHelper';
import { ObjectMapper } from '@/models/ObjectMapper';
import { NavigationNode } from '@/navigation/NavigationNode';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { CONCEPT_NAMES } from '@/utils/conceptNames';

/** Parameters of a route may be the entry's plain record. */
const asNode = (entry: unknown): NavigationNode =>
  entry instanceof NavigationNode ? entry : ObjectMapper.deserialize(NavigationNode, entry);

const brandNodes = (): NavigationNode[] =>
  Object.keys(CONCEPT_NAMES)
    .filter(ConfigHelper.isPellanSisterConcept)
    .map((brand) =>
      Object.assign(
        new NavigationNode(false, 'INAPP', `/brand/${brand}`, ConceptUtils.getConceptName(brand)),
        {
          nodeId: `shop-dept-brands-${brand}`,
          image: ConceptUtils.getConceptLogo(brand),
        },
      ),
    );

/** The entries below one of a menu, or the group's brands. */
export function menuOf(entry: unknown = {}): NavigationNode[] {
  const { childNodes } = asNode(entry);
  return childNodes.length > 0 ? childNodes.map(asNode) : brandNodes();
}
