import { flag, list, type ModelClass, model, text } from '@/models/model';

class Entry extends model('NavigationNode', {
  nodeId: text().withSetter(),
  nodeType: text().withSetter(),
  title: text().withSetter(),
  newFlag: flag().withSetter(),
  /** A path or address, "showsublevel", or a name that the menu's screen knows. */
  navigationData: text().withSetter(),
  image: text().withSetter(),
  iconLeft: text().withSetter(),
  iconLeftColor: text().withSetter(),
}) {}

interface MenuEntry extends Entry {
  childNodes: MenuEntry[];
}

/** An entry of a menu, and the page that it opens. */
export class NavigationNode extends Entry.with('NavigationNode', {
  childNodes: list((): ModelClass<MenuEntry> => NavigationNode).withSetter(),
}) {}
