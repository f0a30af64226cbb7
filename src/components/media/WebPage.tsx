import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { WebFrame } from '@/platform/WebFrame';
import type { WebFrameProps } from '@/platform/WebFrameProps';
import { createStyles } from '@/theme/createStyles';
import { ErrorRetryView } from '../state/ErrorRetryView';
import { RetryNotice } from '../state/RetryNotice';

/** Height that the full error view needs, in points. */
const WHOLE_ERROR = 240;

function PageFailed({ onRetryPress }: { onRetryPress: () => void }) {
  const { t } = useTranslation();
  const [height, setHeight] = useState(WHOLE_ERROR);
  const text = t('common:pageFailed');
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.failed}>
      {height < WHOLE_ERROR ? (
        <RetryNotice text={text} onRetryPress={onRetryPress} />
      ) : (
        <ErrorRetryView text={text} onPress={onRetryPress} />
      )}
    </View>
  );
}

/** A web page inside the app, with a button to try again after a failure. */
export const WebPage = (props: WebFrameProps) => (
  <WebFrame {...props} renderFailure={(retry) => <PageFailed onRetryPress={retry} />} />
);

const styles = createStyles(({ colors }) => ({
  failed: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: colors.white },
}));
