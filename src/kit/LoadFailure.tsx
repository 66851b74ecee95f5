import { useWords } from './language';
import { Notice } from './Notice';
import { useOneAtATime } from './useOneAtATime';

interface Props {
  /** What couldn't be loaded. */
  title: string;
  /** What may help, in place of a look at the connection. */
  text?: string;
  /** The button shows that something is done until what this gives is settled. */
  onRetry: () => unknown;
}

/** Stands in the place of content that couldn't be loaded, with a way to try again. */
export function LoadFailure({ onRetry, ...notice }: Props) {
  const words = useWords();
  const { run: retry, busy } = useOneAtATime(async () => {
    await onRetry();
  });
  return (
    <Notice
      icon="solar:cloud-cross-linear"
      text={words.checkConnection}
      {...notice}
      button={{ text: words.retry, onPress: retry, busy }}
    />
  );
}
