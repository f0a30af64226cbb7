import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { NavigationNode } from '@/navigation/NavigationNode';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { CONCEPT_NAMES } from '@/utils/conceptNames';

/** Route parameters may hold the entry as plain JSON. */
const asNode = (entry: unknown): NavigationNode =>
  entry instanceof NavigationNode ? entry : readModel(NavigationNode, entry);

const brandNodes = (): NavigationNode[] =>
  Object.keys(CONCEPT_NAMES)
    .filter(ConfigHelper.isPellanSisterConcept)
    .map(
      (brand) =>
        new NavigationNode({
          nodeType: 'INAPP',
          navigationData: `/brand/${brand}`,
          title: ConceptUtils.getConceptName(brand),
          nodeId: `shop-dept-brands-${brand}`,
          image: ConceptUtils.getConceptLogo(brand),
        }),
    );

/** The children of a menu entry, or the group's brands if it has none. */
export function childrenOrBrands(entry: unknown = {}): NavigationNode[] {
  const { childNodes } = asNode(entry);
  return childNodes.length > 0 ? childNodes.map(asNode) : brandNodes();
}
