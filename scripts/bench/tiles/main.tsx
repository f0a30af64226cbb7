import { configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { AppRegistry, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { Image } from '@/components/image/Image';
import { Badge } from '@/components/text/Badge';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { FlashList } from '@/platform/FlashList';
import '@/theme/fonts/web/fonts.css';
import { loadFonts } from '@/theme/fonts/loadFonts.web';

/** 500 tiles made of the shared controls only, for measuring how they scroll. */
const shapes = ['dress_rose_floral', 'shirt_white_plain', 'sneaker_navy_plain', 'tote_camel_plain'];
const products = Array.from({ length: 500 }, (_, at) => ({
  id: String(at),
  name: `Product ${at} with a name that takes a second line`,
  picture: `/svc/images/${shapes[at % shapes.length]}_front?fmt=auto&w=410&h=554&v=${at}`,
  isReduced: at % 3 === 0,
}));
type Product = (typeof products)[number];

const WIDTH = 171;

function Tile({ product }: { product: Product }) {
  const [favourite, setFavourite] = useState('');
  const isFavourite = favourite === product.id;
  return (
    <View style={styles.tile}>
      <Touchable onPress={() => {}} aria-label={product.name}>
        <Image uri={product.picture} width={WIDTH} height={231} resizeMode="cover" />
        <View style={styles.badge}>{product.isReduced && <Badge title="-30%" />}</View>
        <Text type="small">Ardessa</Text>
        <Text numberOfLines={2}>{product.name}</Text>
        <View style={styles.prices}>
          <Text textType="bold">AED 84</Text>
          {product.isReduced && (
            <Text type="small" style={styles.was}>
              AED 120
            </Text>
          )}
        </View>
      </Touchable>
      <Button size="small" type="ghost" title="Add to basket" onPress={() => {}} />
      <View style={styles.heart}>
        <FontIcon
          name={isFavourite ? 'favourite-filled' : 'new-favourite'}
          aria-label="Favourite"
          onPress={() => setFavourite(isFavourite ? '' : product.id)}
        />
      </View>
    </View>
  );
}

const Tiles = () => (
  <Provider store={store}>
    <FlashList
      testID="tiles"
      data={products}
      numColumns={2}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Tile product={item} />}
    />
  </Provider>
);

const styles = StyleSheet.create({
  tile: { width: WIDTH, marginHorizontal: 12, marginBottom: 20, gap: 4 },
  badge: { position: 'absolute', top: 8, start: 8 },
  heart: { position: 'absolute', top: 8, end: 8 },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  was: { color: '#5D6370', textDecorationLine: 'line-through' },
});

const store = configureStore({ reducer: () => ({ recommendations: {} }) });

await I18nService.init();
loadFonts();
AppRegistry.registerComponent('tiles', () => Tiles);
AppRegistry.runApplication('tiles', { rootTag: document.getElementById('app') });
