import { AppRegistry } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '@/app/store/createStore';
import { ListedRow } from '@/features/myLists/components/ListedRow';
import { I18nService } from '@/i18n/I18nService';
import { SearchProduct } from '@/models/SearchProduct';
import { FlashList } from '@/platform/FlashList';

/** A shopper's list with 500 products, for measuring how it scrolls. */
const shapes = ['dress_rose_floral', 'shirt_white_plain', 'sneaker_navy_plain', 'tote_camel_plain'];
const products = Array.from({ length: 500 }, (_, at) => {
  const name = `${shapes[at % shapes.length]}_front`;
  return new SearchProduct({
    id: String(at),
    name: `Product ${at} with a name that takes a second line`,
    manufacturer: 'Ardessa',
    price: 84,
    wasPrice: 84,
    inStock: 1,
    imageSquare: `/svc/images/${name}?fmt=auto&w=192&h=192&v=${at}`,
    size: at % 2 ? [] : ['S', 'M', 'L'].map((size) => ({ code: `${at}${size}`, size, isInstock: true })),
  });
});

const store = createStore();
const nothing = () => {};

const List = () => (
  <Provider store={store}>
    <FlashList
      data={products}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ListedRow
          product={item}
          action="Move to basket"
          isBusy={false}
          onAddPress={nothing}
          onPress={nothing}
          onRemovePress={nothing}
        />
      )}
      testID="list"
    />
  </Provider>
);

await I18nService.init();
AppRegistry.registerComponent('list', () => List);
AppRegistry.runApplication('list', { rootTag: document.getElementById('app') });
