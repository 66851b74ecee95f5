/** The brand's colours. `muted` and `danger` are dark enough for small texts on every pale ground. */
export const ZEZ_COLORS = {
  purple: '#6252A3',
  deepPurple: '#352364',
  softPurple: '#F3F0FB',
  yellow: '#FED304',
  softYellow: '#FFF8D7',
  background: '#F8F6FC',
  card: '#FFFFFF',
  text: '#1B1235',
  muted: '#6B6182',
  border: '#E5DCF5',
  danger: '#CF2323',
} as const;

/** The tokens of the control kit. */
export const config = {
  colors: {
    primaryThemeColor: ZEZ_COLORS.purple,
    secondaryThemeColor: ZEZ_COLORS.yellow,
    white: '#FFFFFF',
    /** For words on the brand's purple, where its yellow is a little too dark. */
    yellowOnPurple: '#FFDB33',
    success: '#14743A',
    successSoft: '#E9F6EE',
    warning: '#A34A07',
    warningSoft: '#FFFBEB',
    warningBorder: '#FDE68A',
    /** A darker red, for what can't be taken back. */
    dangerInk: '#B91C1C',
    dangerSoft: '#FEF2F2',
    dangerBorder: '#FECACA',
    info: '#4338CA',
    infoSoft: '#EEF2FF',
    /** The ground of a quiet button, a tone darker than `softPurple` so that it shows on the page. */
    buttonSoft: '#E9E2F7',
    /** The ground of what can't be pressed now; its words are `muted`. */
    disabled: '#ECEAF1',
    /** For icons and marks; too pale for words. */
    amber: '#F59E0B',
    amberSoft: '#FEF3C7',
    star: '#FBBF24',
    red: '#EF4444',
    indigo: '#6366F1',
    violet: '#8B5CF6',
    violetInk: '#7C3AED',
    violetSoft: '#F5F3FF',
    slate: '#94A3B8',
    slateInk: '#475569',
    silver: '#E2E8F0',
    grey: '#F3F4F6',
    /** Around something to choose. */
    outline: '#C9C0DE',
    /** On a dark ground: quieter words, a pane, and a pane's rim. */
    quietOnDark: 'rgba(255, 255, 255, 0.84)',
    glass: 'rgba(255, 255, 255, 0.14)',
    glassRim: 'rgba(255, 255, 255, 0.26)',
    /** Behind white words on a picture. */
    veil: 'rgba(27, 18, 53, 0.62)',
    fieldBorder: '#E5E7EB',
    fieldDisabled: '#F9FAFB',
    fieldText: '#374151',
    placeholder: '#6B7280',
    skeleton: '#ECE7F6',
  },
  fonts: { body: 'Poppins_300Light' },
  radius: { small: 12, medium: 16, large: 20, round: 999 },
  /** What it holds stands side by side, with the middles on one line. */
  row: { flexDirection: 'row', alignItems: 'center' },
  /** A white surface with a thin line around it. */
  framed: { borderWidth: 1, borderColor: ZEZ_COLORS.border, backgroundColor: ZEZ_COLORS.card },
  shadow: {
    soft: { boxShadow: '0 4px 16px rgba(53, 35, 100, 0.08)' },
    raised: { boxShadow: '0 8px 28px rgba(53, 35, 100, 0.16)' },
  },
} as const;

/** A box of this size, with what it holds in its middle. */
export const square = (size: number) =>
  ({ width: size, height: size, alignItems: 'center', justifyContent: 'center' }) as const;

/** The same, but round. */
export const circle = (size: number) => ({ ...square(size), borderRadius: size / 2 });
