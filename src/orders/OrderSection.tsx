import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { parted } from './parted';

interface Props {
  icon?: string;
  title: string;
  hint?: string;
  color?: string;
  children?: ReactNode;
}

/** One of the parts that an open order consists of. */
export function OrderSection({ icon, title, hint, color = ZEZ_COLORS.text, children }: Props) {
  return (
    <View style={styles.section}>
      <View>
        <Row>
          {icon ? <Icon icon={icon} width={18} color={color} /> : null}
          <Text preset="label" role="heading" color={color} style={{ flex: 1 }}>
            {title}
          </Text>
        </Row>
        {hint ? <Text preset="caption">{hint}</Text> : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: 12,
    ...parted,
  },
});
