/*
 * Covers a screen that has a sheet open and goes back, to see what comes and goes with it.
 * Covering takes the sheet's content out of the tree, so what returns has to come from
 * `useKeptState`, which the helper components use in place of plain state. The second test opens
 * one sheet from another, so that their order on return and the clearing on close show as well.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';

import { showScreen } from '../../testing/showScreen';
import { useKeptState } from './keptState';
import { Sheet } from './Sheet';

/**
 * Set while the screen renders, so `cover` and `goBack` work only after `showScreen`.
 */
let navigation!: NavigationProp<ReactNavigation.RootParamList>;

/** As a tapped message does. */
const cover = () => act(async () => navigation.navigate('MyOrders'));
const goBack = () => act(async () => navigation.goBack());

test('a sheet never covers another screen than its own, and is there again on the way back', async () => {
  await showScreen('BusinessMenu', () => {
    navigation = useNavigation();
    return (
      <Sheet open onClose={() => undefined} label="Cart">
        <Text>Two kebabs</Text>
      </Sheet>
    );
  });
  screen.getByText('Two kebabs');
  await cover();
  screen.getByText('At MyOrders {}');
  // Hidden elements are searched too: a sheet that was merely hidden would fail here.
  expect(screen.queryByText('Two kebabs', { includeHiddenElements: true })).toBeNull();
  await goBack();
  screen.getByText('Two kebabs');
});

test('what is typed into a sheet above another one outlasts a cover, and goes when it closes', async () => {
  await showScreen('BusinessMenu', () => {
    navigation = useNavigation();
    return (
      <Sheet open onClose={() => undefined} label="Cart">
        <Addresses />
      </Sheet>
    );
  });
  fireEvent.press(screen.getByText('Add or close'));
  fireEvent.changeText(screen.getByLabelText('Street'), 'Gulan');
  await cover();
  await goBack();
  // The outer one comes first, or it would lie on top.
  expect(screen.queryByLabelText('Street')).toBeNull();
  // Waits out the 300 ms for which a window inside another holds back on return.
  expect((await screen.findByLabelText('Street')).props.value).toBe('Gulan');

  // The first press closes the inner sheet, the second opens it anew, without what was typed.
  fireEvent.press(screen.getByText('Add or close'));
  fireEvent.press(screen.getByText('Add or close'));
  expect(screen.getByLabelText('Street').props.value).toBe('');
});

function Addresses() {
  // Lives in the outer sheet's memory; with plain state the inner one would be closed after a
  // cover.
  const [isAdding, setAdding] = useKeptState('is adding', false);
  return (
    <>
      <Text onPress={() => setAdding(!isAdding)}>Add or close</Text>
      <Sheet open={isAdding} onClose={() => undefined} label="New address">
        <Street />
      </Sheet>
    </>
  );
}

function Street() {
  const [street, setStreet] = useKeptState('street', '');
  return <TextInput accessibilityLabel="Street" value={street} onChangeText={setStreet} />;
}
