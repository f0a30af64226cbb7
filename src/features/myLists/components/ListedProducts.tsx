import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { PagedList } from '@/components/list/PagedList';
import { fetchFastDeliveryOfList } from '@/features/listing/tiles/fetchFastDelivery';
import { useFastDelivery } from '@/features/listing/tiles/useFastDelivery';
import type { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import { useAddFromList } from '../hooks/useAddFromList';
import { idOf, type useListProducts } from '../hooks/useListProducts';
import { openListed } from '../openListed';
import { ListedRow } from './ListedRow';

interface Props {
  list: ReturnType<typeof useListProducts>;
  /** The list's name in analytics. */
  name: string;
  action: string;
  onAdded: (product: SearchProduct) => void;
  /** Names this place in reports of failed adds. */
  source?: string;
  onRemovePress?: (product: SearchProduct) => void;
  empty: ReactNode;
  header?: ReactElement;
  /** Shown below the last product. */
  footer?: ReactElement;
}

/** The products of a list, with the way into the basket. */
export function ListedProducts({
  list,
  name,
  action,
  onAdded,
  source,
  onRemovePress,
  empty,
  header,
  footer,
}: Props) {
  const { products, state, loader } = list;
  const { busy, add, sheet } = useAddFromList(onAdded, source);
  const { lines } = useFastDelivery(products, fetchFastDeliveryOfList);

  return (
    <View style={styles.fill}>
      <PagedList
        list={[state, loader]}
        idOf={idOf}
        extraData={[busy, lines]}
        renderItem={(product) => (
          <ListedRow
            product={product}
            action={action}
            isBusy={busy === product.id}
            fastLines={lines}
            onAddPress={add}
            onPress={(pressed) => openListed(pressed, name, list.list?.shareUrl)}
            onRemovePress={onRemovePress}
          />
        )}
        empty={empty}
        header={header}
        footer={footer}
        testID="listedProducts"
      />
      {sheet}
    </View>
  );
}

const styles = createStyles(() => ({ fill: { flex: 1 } }));
