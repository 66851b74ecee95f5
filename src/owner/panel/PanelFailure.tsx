import { refusalMessage } from '@/core/api/refusalMessage';
import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';

interface Props {
  error: unknown;
  /** What couldn't be loaded, unless the server says why. */
  title: string;
  onRetry: () => unknown;
}

/** Stands in the place of a screen that has never been loaded. */
export function PanelFailure({ error, title, onRetry }: Props) {
  const text = useText();
  const refusal = refusalMessage(error);
  // Where the server has answered, nothing is wrong with the connection.
  return refusal ? (
    <LoadFailure
      title={refusal}
      text={text('businessManagement.common.tryAgainOrContact')}
      onRetry={onRetry}
    />
  ) : (
    <LoadFailure title={title} onRetry={onRetry} />
  );
}
