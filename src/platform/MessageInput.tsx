import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

export interface MessageInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  onSend: () => void;
}

/**
 * A text field that grows with its lines, and sends them with the keyboard's own key. It keeps the
 * focus, so that the keyboard stays for the next message.
 */
export const MessageInput = ({ onSend, ...rest }: MessageInputProps) => (
  <TextInput
    multiline
    returnKeyType="send"
    submitBehavior="submit"
    onSubmitEditing={onSend}
    {...rest}
  />
);
