import { View } from 'react-native';
import { EmptyStateView } from '@/components/state/EmptyStateView';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { ProductRailSkeletonLoader } from '@/components/state/ProductRailSkeletonLoader';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { StoryList } from '../Story';
import { press, say } from '../samples';

const Stage = ({ children, height = 120, ground = '#E9ECEF' }: StageProps) => (
  <View style={{ height, backgroundColor: ground, overflow: 'hidden' }}>{children}</View>
);

interface StageProps {
  children: React.ReactNode;
  height?: number;
  ground?: string;
}

export default () => (
  <StoryList
    stories={{
      LoadingSpinner: (
        <>
          <Stage>
            <LoadingSpinner visible />
          </Stage>
          <Stage>
            <LoadingSpinner
              visible
              text={say('Your payment went through. One moment please…', 'تمت عملية الدفع. لحظة من فضلك…')}
            />
          </Stage>
        </>
      ),
      ErrorRetryView: (
        <Stage height={260} ground="#FFFFFF">
          <ErrorRetryView text={say('We could not load your orders', 'تعذر تحميل طلباتك')} onPress={press} />
        </Stage>
      ),
      EmptyStateView: (
        <Stage>
          <EmptyStateView text={say('No orders yet', 'لا توجد طلبات بعد')} />
        </Stage>
      ),
      'StateAwareComponent, loading': (
        <Stage>
          <StateAwareComponent loading />
        </Stage>
      ),
      ProductRailSkeletonLoader: (
        <Stage height={390}>
          <ProductRailSkeletonLoader />
        </Stage>
      ),
    }}
  />
);
