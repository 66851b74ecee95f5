import { useWords } from './language';
import { Notice } from './Notice';

interface Props {
  /** What couldn't be loaded. */
  title: string;
  /** What may help, in place of a look at the connection. */
  text?: string;
  onRetry: () => void;
}

/** Stands in the place of content that couldn't be loaded, with a way to try again. */
export function LoadFailure({ onRetry, ...notice }: Props) {
  const words = useWords();
  return (
    <Notice
      icon="solar:cloud-cross-linear"
      text={words.checkConnection}
      {...notice}
      button={{ text: words.retry, onPress: onRetry }}
    />
  );
}
