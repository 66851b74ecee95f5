/*
 * Draws a card with a short explanation and a button that asks for the customer's location. It
 * keeps no state: the caller decides when it appears and does the asking.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { IconTile } from '@/kit/IconTile';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

interface Props {
  /**
   * Shown on the button while the caller is still waiting for the location.
   */
  busy: boolean;
  onEnable: () => void;
}

/** Says what the map could do if it knew where the customer is. */
export function LocationPrompt({ busy, onEnable }: Props) {
  const text = useText();
  return (
    <Card style={{ padding: 12 }}>
      <Row gap={12}>
        <IconTile icon="solar:user-speak-rounded-linear" color={ZEZ_COLORS.purple} />
        <View style={{ flex: 1 }}>
          <Text preset="label">{text('explore.enableLocation')}</Text>
          <Text preset="caption">{text('explore.enableLocationHint')}</Text>
        </View>
        <Button text={text('explore.enable')} busy={busy} onPress={onEnable} />
      </Row>
    </Card>
  );
}
