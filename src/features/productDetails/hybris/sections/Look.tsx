import { View } from 'react-native';
import { LookList } from '../../components/LookList';
import type { PageFacts } from '../pageFacts';

/** What goes with it. */
export const Look = ({ page, mark }: PageFacts) => (
  <View onLayout={mark('look')}>
    <LookList {...page.look} isBusy={page.isLoading} onItemPress={page.moves.openTile} />
    {page.pieceSheet}
  </View>
);
