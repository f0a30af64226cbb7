import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';
import { Stars } from './Stars';

/** A poor average tells something only once several have rated. */
const FEW = 3;
const POOR = 2;

/** Average rating of a listed product. Hidden while there are too few ratings. */
export function AverageRating({ rating }: { rating: SearchProduct['reviewAvgRating'] }) {
  const { avgProductRating: average = 0, numberOfReview: count = 0 } = rating ?? {};
  if (average <= 0 || (average <= POOR && count < FEW)) return null;
  return (
    <View style={styles.row}>
      <Stars rating={average} />
      {ConfigHelper.isPLPAvgReviewsEnabled() && count > 0 && (
        <Text type="small" isQuiet testID="avgRatingsText">
          {`(${count})`}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
}));
