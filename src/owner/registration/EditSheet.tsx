/*
 * Wraps a bottom sheet so that its content starts with fresh state at each opening, and supplies a
 * body with scrolling fields above fixed buttons. The caller owns the open flag; the sheet only
 * counts how often it turns on and uses that count as the key of its content.
 */
import { Fragment, useState, type ComponentProps, type ReactNode } from 'react';

import { FormFoot } from '@/core/forms/FormFoot';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { ScrollView } from '@/kit/scrolling';
import { Sheet } from '@/kit/Sheet';
import { useFrameSize } from '@/platform/useFrameSize';

type Props = Pick<ComponentProps<typeof Sheet>, 'open' | 'onClose' | 'children'> & {
  title: string;
};

/** Changes one entry of a list. What is in it begins anew each time that it opens. */
export function EditSheet({ children, ...sheet }: Props) {
  const text = useText();
  // What a sheet holds goes only once the sheet has slid away, and it can be opened again before.
  const [opening, setOpening] = useState({ open: sheet.open, count: 0 });
  // Setting state during rendering makes React render again before the children are shown, so old
  // entries don't flash up. The count rises on opening only: closed 0, open 1, closed 1, open 2.
  // The content thus stays as it is while the sheet slides away.
  if (opening.open !== sheet.open) {
    setOpening({ open: sheet.open, count: opening.count + (sheet.open ? 1 : 0) });
  }
  const { height } = useFrameSize();
  return (
    <Sheet
      {...sheet}
      closeLabel={text('common.close')}
      position="bottom"
      maxHeight={height * 0.85}
      staysOpen
    >
      <Fragment key={opening.count}>{children}</Fragment>
    </Sheet>
  );
}

interface BodyProps {
  onClose: () => void;
  onSave: () => void;
  busy: boolean;
  /**
   * Replaces the general saving text, and only while busy.
   */
  progress?: string;
  children: ReactNode;
}

// The scrolling part may shrink, which keeps the buttons in sight when the fields outgrow the
// sheet. Cancel stays available during saving.
EditSheet.Body = function EditBody({ onClose, onSave, busy, progress, children }: BodyProps) {
  const text = useText();
  return (
    <>
      <ScrollView
        style={{ flexShrink: 1 }}
        contentContainerStyle={{ gap: 16, paddingHorizontal: 16, paddingBottom: 16 }}
      >
        {children}
      </ScrollView>
      <FormFoot>
        <ButtonRow>
          <Button
            kind="soft"
            text={text('registerBusinessForm.buttons.cancel')}
            onPress={onClose}
          />
          <Button
            text={busy ? (progress ?? text('common.saving')) : text('common.save')}
            onPress={onSave}
            busy={busy}
          />
        </ButtonRow>
      </FormFoot>
    </>
  );
};
