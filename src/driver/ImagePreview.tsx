import { useText } from '@/i18n/LocaleProvider';
import { Photo } from '@/kit/Photo';
import { Sheet } from '@/kit/Sheet';
import { ZEZ_COLORS } from '@/kit/theme';
import { useLastShown } from '@/kit/useLastShown';
import { useFrameSize } from '@/platform/useFrameSize';

interface Props {
  /** The picture's address; null while there is nothing to look at. */
  address: string | null;
  onClose: () => void;
}

/** A picture large enough to read an invoice on it. */
export function ImagePreview({ address, onClose }: Props) {
  const text = useText();
  const height = useFrameSize().height * 0.72;
  return (
    <Sheet
      open={!!address}
      onClose={onClose}
      label={text('delivery.tapToEnlarge')}
      closeLabel={text('common.close')}
    >
      <Photo
        source={useLastShown(address)}
        fit="contain"
        style={{ height: height - 52, backgroundColor: ZEZ_COLORS.card }}
      />
    </Sheet>
  );
}
