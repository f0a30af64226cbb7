import { useState } from 'react';
import { View } from 'react-native';
import { WebPage } from '@/components/media/WebPage';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { useTranslation } from '@/i18n/useTranslation';
import { pageAddress } from '@/navigation/links/pageAddress';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { surveyScript } from '../survey/surveyScript';
import { useSurveyReports } from '../survey/useSurveyReports';

/** A survey on another provider's page. */
export function SurveyWebViewScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const params = useParams<'survey'>();
  const { title = t('myAccount:survey') } = params;
  const url = pageAddress(params.url);
  const [isLoading, setLoading] = useState(true);
  const { scriptRound, handleReport } = useSurveyReports(navigation.goBack);
  return (
    <ToolbarPage title={title}>
      <View style={styles.page}>
        <WebPage
          source={{ url }}
          title={title}
          hosts={[url]}
          script={surveyScript}
          scriptRound={scriptRound}
          onMessage={handleReport}
          onLoading={setLoading}
          style={styles.page}
          testID="survey"
        />
        <LoadingSpinner visible={isLoading} />
      </View>
    </ToolbarPage>
  );
}

const styles = createStyles(() => ({
  page: { flex: 1 },
}));
