import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { InButtonRow } from './inButtonRowContext';
import { Row } from './Row';

/** Buttons beside each other, as wide as their words need; below each other, if a word would break. */
export const ButtonRow = (props: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <InButtonRow value={true}>
    <Row gap={10} align="stretch" style={[{ flexWrap: 'wrap' }, props.style]}>
      {props.children}
    </Row>
  </InButtonRow>
);
