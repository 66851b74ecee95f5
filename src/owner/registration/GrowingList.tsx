import type { ComponentProps, ReactElement, ReactNode } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { EmptyPart } from '@/kit/EmptyPart';
import { SectionHead } from '@/kit/SectionHead';

interface Props {
  /** Under which the dictionaries have its texts. */
  name: 'pricing' | 'employees' | 'workSamples' | 'gallery' | 'docs';
  icon: string;
  /** What to do while it is empty. */
  hint?: string;
  /** The fields for another entry. */
  children: ReactNode;
  /** The button that adds it. */
  add: Pick<ComponentProps<typeof Button>, 'onPress' | 'busy' | 'disabled'> & { text?: string };
  entries: ReactElement[];
}

/** A list below the form that adds to it. */
export function GrowingList({ name, icon, hint, children, add, entries }: Props) {
  const text = useText();
  return (
    <>
      <SectionHead title={text(`registerBusinessForm.${name}.title`)} />
      <Card style={{ gap: 16 }}>
        {children}
        <Button
          // Each entry has a button of its own, so that a double tap doesn't ask for another one.
          key={entries.length}
          kind="soft"
          icon="solar:add-circle-bold-duotone"
          {...add}
          text={add.text ?? text('registerBusinessForm.buttons.add')}
        />
      </Card>
      <SectionHead title={text(`registerBusinessForm.${name}.listTitle`)} />
      {entries.length ? (
        entries
      ) : (
        <EmptyPart icon={icon} text={text(`registerBusinessForm.${name}.emptyState`)} hint={hint} />
      )}
    </>
  );
}
