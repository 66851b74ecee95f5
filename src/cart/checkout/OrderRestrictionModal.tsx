/*
 * Shows an order restriction in a sheet: an icon in a circle, title, body, a table of rows if
 * there are some, and two buttons. The sheet is open while details is set, but its content is
 * drawn from what useLastShown returns. Icon and colours come from the restriction, with purple
 * defaults. Both buttons only call back, so the parent has to clear details to close the sheet.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { Row } from '@/kit/Row';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { useLastShown } from '@/kit/useLastShown';

import type { OrderRestriction } from './orderRestrictions';

interface Props {
  /** Nothing is shown without it. */
  details: OrderRestriction | null;
  onClose: () => void;
  onBackToMenu: () => void;
}

/** Explains why an order can't be placed now. */
export function OrderRestrictionModal({ details, onClose, onBackToMenu }: Props) {
  // The content hangs on this value and not on details, which is already null when the sheet is
  // told to close.
  const shown = useLastShown(details);
  return (
    <Sheet open={!!details} onClose={onClose}>
      {shown ? <Explanation details={shown} onClose={onClose} onBackToMenu={onBackToMenu} /> : null}
    </Sheet>
  );
}

/**
 * The intersection takes null out of details, so the caller has to check it first and the fields
 * are read here without a guard.
 */
function Explanation({ details, onClose, onBackToMenu }: Props & { details: OrderRestriction }) {
  const text = useText();
  // Right-to-left languages leave the alignment to Text. The circle is centred by its own style
  // either way.
  const align = useLanguage().direction === 'rtl' ? undefined : 'center';
  // Closed and minimum restrictions bring all three; one of another type, such as "out_of_zone",
  // has none and gets these.
  const {
    icon = 'ion:information-circle-outline',
    accent = ZEZ_COLORS.purple,
    surface = ZEZ_COLORS.softPurple,
  } = details;
  // Labels serve as keys, so they must differ within one restriction. The line between rows is the
  // top border of each row after the first, so a single row has none.
  return (
    <View style={styles.card}>
      <View style={[styles.circle, { backgroundColor: surface }]}>
        <Icon icon={icon} width={32} color={accent} />
      </View>
      <Text preset="heading" role="heading" align={align}>
        {details.title}
      </Text>
      <Text align={align} color={ZEZ_COLORS.muted}>
        {details.body}
      </Text>
      {details.infoRows.length ? (
        <View style={styles.rows}>
          {details.infoRows.map(({ label, value }, i) => (
            <Row key={label} justify="space-between" style={[styles.row, i > 0 && styles.ruled]}>
              <Text preset="label" style={styles.label}>
                {label}
              </Text>
              {/* Hours run as in the menu's head. */}
              <Text
                preset="label"
                color={accent}
                latin={details.type === 'minimum'}
                style={styles.value}
              >
                {value}
              </Text>
            </Row>
          ))}
        </View>
      ) : null}
      <ButtonRow style={styles.buttons}>
        <Button kind="soft" text={text('menuPage.close')} onPress={onClose} />
        <Button
          text={text('menuPage.backToMenu')}
          onPress={onBackToMenu}
          style={{ backgroundColor: accent, borderColor: accent }}
        />
      </ButtonRow>
    </View>
  );
}

/**
 * A label keeps its width and the value shrinks, so long opening hours don't squeeze the label.
 */
const styles = StyleSheet.create({
  card: { padding: 20, gap: 12 },
  circle: { ...circle(64), alignSelf: 'center' },
  rows: { backgroundColor: ZEZ_COLORS.background, borderRadius: config.radius.small },
  row: { paddingHorizontal: 12, paddingVertical: 10 },
  ruled: { borderTopWidth: 1, borderTopColor: ZEZ_COLORS.border },
  label: { flexShrink: 0 },
  value: { flexShrink: 1 },
  buttons: { marginTop: 4 },
});
