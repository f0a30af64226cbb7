import { AppRegistry } from 'react-native';
import { ProductGrid } from '@/features/listing/tiles/ProductGrid';
import { I18nService } from '@/i18n/I18nService';
import { SearchProduct } from '@/models/SearchProduct';

/** The app's listing with 500 products, for measuring how it scrolls. */
const shapes = ['dress_rose_floral', 'shirt_white_plain', 'sneaker_navy_plain', 'tote_camel_plain'];
const products = Array.from({ length: 500 }, (_, at) => {
  const name = `${shapes[at % shapes.length]}_front`;
  return new SearchProduct({
    id: String(at),
    name: `Product ${at} with a name that takes a second line`,
    manufacturer: 'Ardessa',
    price: 84,
    wasPrice: at % 3 ? 84 : 120,
    percentageDiscount: at % 3 ? 0 : 30,
    imagePortrait: `/svc/images/${name}?fmt=auto&w=410&h=554&v=${at}`,
    badges: at % 4 ? [] : [{ code: 'new', title: 'New', position: '1', visibility: true }],
  });
});

const Listing = () => <ProductGrid products={products} imageFormat="PORTRAIT" onProductPress={() => {}} />;

await I18nService.init();
AppRegistry.registerComponent('listing', () => Listing);
AppRegistry.runApplication('listing', { rootTag: document.getElementById('app') });
