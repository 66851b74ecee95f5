import { useEffect, useEffectEvent, useState, type ComponentType } from 'react';

import { useUserKey } from '@/core/session/userKey';

import { adoptFirstDraft } from '../drafts';
import type { Registration } from '../registration';
import { RejectionNotice } from '../RejectionNotice';
import { AddAddress } from './AddAddress';
import { Completion } from './Completion';
import { Docs } from './Docs';
import { Gallery, WorkSamples } from './PhotosStep';
import { PlaceInfo } from './PlaceInfo';
import { SelectCategories } from './SelectCategories';
import type { StepProps } from './step';
import { Stepper } from './Stepper';
import { moveBack, moveOn, resumeAt, type StepId } from './wizardPlace';

const FORMS: Record<StepId, ComponentType<StepProps>> = {
  1: PlaceInfo,
  2: SelectCategories,
  5: AddAddress,
  6: WorkSamples,
  7: Gallery,
  8: Docs,
  9: Completion,
};

interface Props {
  registration: Registration | null;
  /** Takes over what the server has answered. */
  onSaved: (registration: Registration) => void;
  /** Asks the server; nothing when it doesn't tell. */
  reload: () => Promise<Registration | null | undefined>;
}

/**
 * The registration of a business, step by step. It opens where the server stands, and moves only with
 * its owner from then on, until Ziruzi decides or the next registration begins.
 */
export function BusinessAddPlaceForm({ registration, onSaved, reload }: Props) {
  const userKey = useUserKey();
  const [moved, setMoved] = useState<{
    stage: string | null;
    place: ReturnType<typeof resumeAt>;
  }>();
  const stage = stageOf(registration);
  const { is_rejected = false, step = 0 } = registration ?? {};
  // A refused registration is sent again from its documents.
  const place = moved?.stage === stage ? moved.place : resumeAt(is_rejected ? 8 : step);

  const id = registration?.id;
  const adopt = useEffectEvent(() => id && adoptFirstDraft(userKey, id));
  useEffect(() => void adopt(), [id]);

  function nextStep(saved: Registration | undefined) {
    if (saved) onSaved(saved);
    const after = { stage: stageOf(saved ?? registration), place: moveOn(place) };
    // Whoever has gone back meanwhile stays there.
    setMoved((earlier) => (earlier === moved ? after : earlier));
  }

  const Form = FORMS[place.current];
  return (
    <Form
      registration={registration}
      top={
        <>
          {is_rejected ? <RejectionNotice reason={registration?.rejection_reason} /> : null}
          <Stepper place={place} />
        </>
      }
      nextStep={nextStep}
      reload={reload}
      prevStep={() => setMoved({ stage, place: moveBack(place) })}
    />
  );
}

/** While this is the same, the wizard stays where its owner has gone. */
const stageOf = (registration: Registration | null) =>
  registration &&
  `${registration.id} ${registration.is_rejected ? 'rejected' : registration.step === 9 ? 'waiting' : 'open'}`;
