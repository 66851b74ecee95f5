/*
 * Lists a hotel's room types and swaps the list for a form while a room is added or edited. The
 * rooms belong to the parent: a save or a delete builds a new array and hands it to onChange, and
 * the list changes once the parent passes that array back as rooms. The state held here is the
 * record that the form starts from, and null means that the list is shown.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatNumber } from '@/i18n/numbers';
import { Card } from '@/kit/Card';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { askToDelete, EmptyBox, HOTEL_COLORS, PartHead } from './hotelControls';
import { newRoom, type HotelRoomType } from './hotelRecords';
import { RoomForm } from './RoomForm';

interface Props {
  rooms?: HotelRoomType[];
  onChange?: (rooms: HotelRoomType[]) => void;
}

/** The kinds of rooms of a hotel. A form takes the place of the list while one is edited. */
export function RoomManager({ rooms = [], onChange }: Props) {
  const [edited, setEdited] = useState<HotelRoomType | null>(null);
  // The new record goes to the form alone. It joins rooms in saveRoom, so closing the form first
  // leaves the list as it was.
  const addRoom = () => setEdited(newRoom());

  function saveRoom(room: HotelRoomType) {
    const isListed = rooms.some(({ id }) => id === room.id);
    // A known id is replaced where it stands, an unknown one goes to the end. With rooms a and b,
    // saving a gives a, b again, and saving c gives a, b, c.
    onChange?.(isListed ? rooms.map((one) => (one.id === room.id ? room : one)) : [...rooms, room]);
    setEdited(null);
  }

  // The filter runs when Delete is pressed in the dialog; Cancel leaves the rooms alone.
  const deleteRoom = (id: string) =>
    askToDelete('Delete Room', 'Remove this room type?', () =>
      onChange?.(rooms.filter((room) => room.id !== id)),
    );

  if (edited) {
    return (
      <RoomForm
        start={edited}
        title={rooms.some(({ id }) => id === edited.id) ? 'Edit Room' : 'Add Room Type'}
        onSave={saveRoom}
        onClose={() => setEdited(null)}
      />
    );
  }
  return (
    <View style={{ gap: 12 }}>
      <PartHead
        title={`Room Types (${rooms.length})`}
        button={{ text: 'Add Room', icon: 'solar:add-circle-linear', onPress: addRoom }}
      />
      {rooms.length ? null : (
        <EmptyBox icon="solar:bed-linear" text="No rooms yet. Tap to add." onPress={addRoom} />
      )}
      {rooms.map((room) => (
        <Card key={room.id}>
          <Row>
            <View style={{ flex: 1 }}>
              <Text anyLanguage preset="label" weight="bold">
                {room.name}
              </Text>
              <Text anyLanguage preset="caption">{`${room.bed} • ${room.size}`}</Text>
              <Price room={room} />
            </View>
            <IconButton
              icon="solar:pen-2-linear"
              label={`Edit ${room.name}`}
              color={HOTEL_COLORS.main}
              onPress={() => setEdited(room)}
            />
            <IconButton
              icon="solar:trash-bin-minimalistic-linear"
              label={`Delete ${room.name}`}
              color={ZEZ_COLORS.danger}
              onPress={() => deleteRoom(room.id)}
            />
          </Row>
        </Card>
      ))}
    </View>
  );
}

/** What a room costs, behind it what it cost before its discount. */
function Price({ room }: { room: HotelRoomType }) {
  // An empty price "" becomes 0, which is falsy, so a room without a discount shows its price.
  // With 85000 and a discount of 75000 the label reads 75,000, and 85,000 stands behind it, struck
  // through.
  const [price, discounted] = [Number(room.price), Number(room.discount_price)];
  return (
    <Row gap={6}>
      <Text preset="label" color={HOTEL_COLORS.main}>
        {`IQD ${formatNumber(discounted || price)}`}
      </Text>
      {discounted > 0 && discounted < price ? (
        <Text size={12} color={ZEZ_COLORS.danger} style={{ textDecorationLine: 'line-through' }}>
          {`IQD ${formatNumber(price)}`}
        </Text>
      ) : null}
    </Row>
  );
}
