import { TextInput, type TextStyle } from 'react-native';

import type { MessageInputProps } from './MessageInput';

/** A text field that grows with its lines. Enter sends them, and together with Shift begins one. */
export const MessageInput = ({ onSend, style, ...rest }: MessageInputProps) => (
  <TextInput
    multiline
    numberOfLines={1}
    onKeyPress={(event) => {
      const { key, shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
      if (key !== 'Enter' || shiftKey || isComposing) return;
      event.preventDefault();
      onSend();
    }}
    {...rest}
    style={[style, GROWING]}
  />
);

const GROWING = { fieldSizing: 'content' } as TextStyle;
