import { ConfigHelper } from '@/config/ConfigHelper';
import { ObjectMapper } from '@/models/ObjectMapper';
import { NavigationNode } from '@/navigation/NavigationNode';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { CONCEPT_NAMES } from '@/utils/conceptNames';
import { editorsMenu } from './editorsMenu';
import type { MenuContent } from './menuContent';

/** Parameters of a route may be the entry's plain record. */
const asNode = (entry: unknown): NavigationNode =>
  entry instanceof NavigationNode ? entry : ObjectMapper.deserialize(NavigationNode, entry);

const sectionOf = (childNodes: NavigationNode[]): NavigationNode =>
  Object.assign(new NavigationNode(), { childNodes });

function brandNodes(): NavigationNode[] {
  return Object.keys(CONCEPT_NAMES)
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
}

/** Loads the entries below one: its own, a menu that editors keep, or the group's brands. */
export async function menuOf(entry: unknown, deliveryId: string): Promise<MenuContent> {
  const node = asNode(entry);
  if (node.childNodes.length > 0) return { sections: [sectionOf(node.childNodes.map(asNode))], banners: [] };
  if (deliveryId) return editorsMenu(deliveryId);
  return { sections: [sectionOf(brandNodes())], banners: [] };
}
