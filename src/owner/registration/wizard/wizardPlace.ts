/** The steps of a registration, by the numbers that the server knows. It has no steps 3 and 4. */
export const STEPS = [
  { id: 1, name: 'placeInfo', icon: 'solar:document-text-linear' },
  { id: 2, name: 'categories', icon: 'solar:widget-4-linear' },
  { id: 5, name: 'address', icon: 'solar:map-point-linear' },
  { id: 6, name: 'samples', icon: 'solar:palette-linear' },
  { id: 7, name: 'gallery', icon: 'solar:gallery-linear' },
  { id: 8, name: 'documents', icon: 'solar:file-text-linear' },
  { id: 9, name: 'completion', icon: 'solar:medal-ribbons-star-linear' },
] as const;

export type StepId = (typeof STEPS)[number]['id'];

/** Where somebody is in the registration. */
export interface WizardPlace {
  /** The steps reached so far, with the current one. */
  passed: StepId[];
  current: StepId;
}

const IDS = STEPS.map(({ id }) => id);

/** Where a registration goes on that the server knows up to some step. */
export function resumeAt(step: number): WizardPlace {
  if (!step) return { passed: [1], current: 1 };
  const reached = step === 3 || step === 4 ? 5 : step;
  const passed = IDS.filter((id) => id <= reached);
  return {
    passed: passed.length ? passed : [1],
    current: IDS.find((id) => id >= reached) ?? 1,
  };
}

/** To the step after the one that was just saved. */
export function moveOn({ passed, current }: WizardPlace): WizardPlace {
  const next = IDS[IDS.indexOf(current) + 1];
  if (!next) return { passed, current };
  return { passed: passed.includes(next) ? passed : [...passed, next], current: next };
}

export const moveBack = ({ passed, current }: WizardPlace): WizardPlace => ({
  passed: passed.length > 1 ? passed.slice(0, -1) : passed,
  current: IDS[IDS.indexOf(current) - 1] ?? 1,
});
