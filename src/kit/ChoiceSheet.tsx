import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { useFrameSize } from '@/platform/useFrameSize';

import { Icon } from './Icon';
import { useWords } from './language';
import { FlatList } from './scrolling';
import { SearchField } from './SearchField';
import { Sheet } from './Sheet';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { TextLink } from './TextLink';
import { config, ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

export interface Choice<Value> {
  value: Value;
  label: string;
  /** In front of the label, such as a flag. */
  sign?: string;
  /** A second, small line. */
  about?: string;
  /** Latin letters and signs at the end of the row. */
  detail?: string;
}

interface Props<Value> {
  open: boolean;
  onClose: () => void;
  title: string;
  choices: readonly Choice<Value>[];
  selected?: Value;
  onSelect: (value: Value) => void;
  /** For long lists: a field above the choices, and what finds them by what is typed into it. */
  search?: {
    placeholder: string;
    find: (typed: string) => readonly Choice<Value>[];
    /** What is said when it finds nothing. */
    none?: string;
    /** For names that are English in every language. */
    latin?: boolean;
  };
  /** While there are no choices: they are on their way, or can be asked for again. */
  loading?: boolean;
  onRetry?: () => void;
  /** What is said when there is nothing to choose from. */
  none?: string;
  /** From the foot of the screen, or as a short list in its middle. */
  position?: 'bottom' | 'center';
}

/** The list to choose one thing from. It closes with the choice. */
export function ChoiceSheet<Value extends number | string>({
  open,
  onClose,
  title,
  position = 'bottom',
  search,
  ...list
}: Props<Value>) {
  const words = useWords();
  const { height } = useFrameSize();
  const field = useRef<TextInput>(null);
  const atFoot = position === 'bottom';
  return (
    <Sheet
      open={open}
      onClose={onClose}
      onShow={() => field.current?.focus()}
      title={atFoot ? title : undefined}
      label={title}
      closeLabel={atFoot ? words.close : undefined}
      position={position}
      maxHeight={atFoot ? height * 0.7 : 400}
    >
      {search ? (
        <SearchedChoices {...list} search={search} field={field} onClose={onClose} />
      ) : (
        <Choices {...list} onClose={onClose} />
      )}
    </Sheet>
  );
}

type ListProps<Value> = Omit<Props<Value>, 'open' | 'title' | 'position' | 'search'>;

interface SearchedProps<Value> extends ListProps<Value> {
  search: NonNullable<Props<Value>['search']>;
  field: React.RefObject<TextInput | null>;
}

/** Begins anew each time that the sheet opens. */
function SearchedChoices<Value extends number | string>({
  search,
  field,
  ...list
}: SearchedProps<Value>) {
  const { height } = useFrameSize();
  const [typed, setTyped] = useState('');
  return (
    // It keeps its height while fewer and fewer are found.
    <View style={{ flexShrink: 1, height: height * 0.6 }}>
      <View style={styles.search}>
        <SearchField
          ref={field}
          value={typed}
          onChangeText={setTyped}
          placeholder={search.placeholder}
          latin={search.latin}
        />
      </View>
      <Choices {...list} {...(typed && { choices: search.find(typed), none: search.none })} />
    </View>
  );
}

function Choices<Value extends number | string>({
  choices,
  selected,
  onSelect,
  onClose,
  loading,
  onRetry,
  none,
}: ListProps<Value>) {
  const words = useWords();
  return (
    <FlatList
      role="radiogroup"
      data={choices}
      keyExtractor={({ value }) => String(value)}
      initialNumToRender={14}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <ChoiceRow
          {...item}
          // The server sends some ids as numbers here and as texts there.
          current={String(item.value) === String(selected)}
          onPress={() => {
            onSelect(item.value);
            onClose();
          }}
        />
      )}
      ListEmptyComponent={
        loading || onRetry ? (
          <View style={styles.none}>
            {loading ? (
              <Spinner size="large" />
            ) : (
              <>
                <Text color={ZEZ_COLORS.muted} align="center">
                  {words.checkConnection}
                </Text>
                <TextLink icon="solar:refresh-linear" text={words.retry} onPress={onRetry!} />
              </>
            )}
          </View>
        ) : none ? (
          <View style={styles.none}>
            <Text color={ZEZ_COLORS.muted} align="center">
              {none}
            </Text>
          </View>
        ) : null
      }
    />
  );
}

interface RowProps extends Omit<Choice<unknown>, 'value'> {
  current: boolean;
  onPress: () => void;
}

function ChoiceRow({ label, sign, about, detail, current, onPress }: RowProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={current}
      onPress={onPress}
      style={[styles.choice, current && styles.current]}
    >
      {sign ? (
        <Text latin size={20}>
          {sign}
        </Text>
      ) : null}
      <View style={{ flex: 1 }}>
        <Text anyLanguage weight={current ? 'semiBold' : 'regular'}>
          {label}
        </Text>
        {about ? <Text preset="caption">{about}</Text> : null}
      </View>
      {detail ? (
        <Text latin color={ZEZ_COLORS.muted}>
          {detail}
        </Text>
      ) : null}
      {current ? (
        <Icon icon="solar:check-circle-bold" width={22} color={ZEZ_COLORS.purple} />
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: 16, paddingBottom: 8 },
  list: { padding: 8, paddingBottom: 16 },
  none: { minHeight: 120, gap: 8, alignItems: 'center', justifyContent: 'center' },
  choice: {
    minHeight: 48,
    ...config.row,
    gap: 12,
    paddingHorizontal: 8,
    borderRadius: config.radius.small,
  },
  current: { backgroundColor: ZEZ_COLORS.softPurple },
});
