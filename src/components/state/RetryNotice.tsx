import { useOnReconnect } from '@/api/useOnReconnect';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../button/Button';
import { ErrorStrip } from '../notice/ErrorStrip';

interface Props {
  text: string;
  onRetryPress: () => void;
}

/** Shown above content that may be out of date because it could not be read again. */
export function RetryNotice({ text, onRetryPress }: Props) {
  const { t } = useTranslation();
  useOnReconnect(onRetryPress);
  return (
    <ErrorStrip text={text}>
      <Button
        type="link"
        size="small"
        title={t('common:retry')}
        onPress={onRetryPress}
        testIdButton="btnRetry"
        testIdTitle="txtRetry"
      />
    </ErrorStrip>
  );
}
