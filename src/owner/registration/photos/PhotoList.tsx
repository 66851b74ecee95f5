import type { ReactNode } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { EmptyPart } from '@/kit/EmptyPart';
import { SectionHead } from '@/kit/SectionHead';

import { PhotoCard } from './PhotoCard';
import type { OnEdit, PhotoEntry, Sending } from './photoEntries';
import type { PhotoListName } from './photoLists';

interface Props {
  name: PhotoListName;
  entries: PhotoEntry[];
  /** The form for another one. */
  children: ReactNode;
  onEdit: OnEdit;
  onDelete: (entry: PhotoEntry) => void;
  sending?: Sending;
}

/** A list of photos below the form that adds to it. */
export function PhotoList({ name, entries, children, onDelete, ...card }: Props) {
  const text = useText();
  return (
    <>
      <SectionHead title={text(`registerBusinessForm.${name}.title`)} />
      <Card style={{ gap: 16 }}>{children}</Card>
      <SectionHead title={text(`registerBusinessForm.${name}.listTitle`)} />
      {entries.length ? (
        entries.map((entry) => (
          <PhotoCard
            key={entry.key}
            name={name}
            entry={entry}
            onDelete={() => onDelete(entry)}
            {...card}
          />
        ))
      ) : (
        <EmptyPart
          icon="solar:gallery-linear"
          text={text(`registerBusinessForm.${name}.emptyState`)}
        />
      )}
    </>
  );
}
