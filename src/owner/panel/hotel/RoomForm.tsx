/*
 * Edits one room in a card, on a copy of its own. The start room seeds that copy, the helpers
 * below build the value and the handler for each control, and the edits pass through change into
 * local state. The parent hears of them only when save finds a name and a price and hands the
 * whole room to onSave; onClose is called without them.
 */
import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';

import { Card } from '@/kit/Card';
import { CloseButton } from '@/kit/CloseButton';
import { Field } from '@/kit/Field';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { showDialog } from '@/platform/dialogs';

import { HOTEL_COLORS, MainButton, ToggleRow } from './hotelControls';
import { readWholeNumber, type HotelRoomType } from './hotelRecords';

interface Props {
  /**
   * Read only when the form mounts. To edit another room in the same place, the parent has to
   * mount the form anew, for instance with a different key.
   */
  start: HotelRoomType;
  title: string;
  onSave: (room: HotelRoomType) => void;
  onClose: () => void;
}

export function RoomForm({ start, title, onSave, onClose }: Props) {
  const [room, setRoom] = useState(start);
  // Merges the top level only, so a nested object such as capacity has to be passed in whole.
  const change = (changed: Partial<HotelRoomType>) => setRoom({ ...room, ...changed });

  // Builds props to spread into a field. The name is both what is read and the key that is
  // written: for bed, it shows room.bed and stores what is typed under bed.
  const textField = (name: 'name' | 'bed' | 'size') => ({
    value: room[name],
    onChangeText: (typed: string) => change({ [name]: typed }),
  });
  // It shows what was stored, so that nobody takes "1,200" for more than 1.
  const numberField = (name: 'price' | 'discount_price' | 'available') => ({
    value: String(room[name] || ''),
    // The text becomes a number at each change, and the field is then drawn from that number. A
    // stored 0 shows as an empty field, which lets the placeholder appear.
    onChangeText: (typed: string) => change({ [name]: readWholeNumber(typed) }),
    keyboardType: 'numeric' as const,
  });
  // The other guest count is copied along, since passing adults alone would drop children from
  // capacity. The least value is a floor: with 1 adult, pressing minus asks for 0, and max(1, 0)
  // keeps 1. No upper limit is set.
  const guests = (name: 'adults' | 'children', least: number) => ({
    value: room.capacity[name],
    onChange: (value: number) =>
      change({ capacity: { ...room.capacity, [name]: Math.max(least, value) } }),
  });
  const toggle = (name: 'breakfastIncluded' | 'freeCancellation' | 'noPrepayment') => ({
    on: room[name],
    onChange: (on: boolean) => change({ [name]: on }),
  });

  function save() {
    // An empty name and a price of 0 both count as missing. Either one brings up the dialog and
    // leaves the form open with its edits intact. No other field is required.
    if (room.name && room.price) return onSave(room);
    showDialog({
      title: 'Required',
      text: 'Please fill room name and price',
      buttons: [{ text: 'OK' }],
    });
  }

  return (
    <Card style={{ gap: 16 }}>
      <SectionHead title={title}>
        <CloseButton label="Close" onPress={onClose} />
      </SectionHead>
      <Field label="Room Name *" placeholder="e.g. Standard Twin Room" {...textField('name')} />
      <Field label="Bed Type" placeholder="e.g. 1 King Bed" {...textField('bed')} />
      <Row gap={12} align="flex-start">
        <Half label="Size" placeholder="28 m²" {...textField('size')} />
        <Half label="Available" {...numberField('available')} />
      </Row>
      <Row gap={12} align="flex-start">
        <Half label="Price (IQD) *" placeholder="85000" {...numberField('price')} />
        <Half label="Discount Price" placeholder="75000" {...numberField('discount_price')} />
      </Row>
      <Row gap={12}>
        <Stepper label="Adults" {...guests('adults', 1)} />
        <Stepper label="Children" {...guests('children', 0)} />
      </Row>
      <View style={{ gap: 8 }}>
        <ToggleRow
          text="Breakfast included"
          icon="solar:cup-hot-linear"
          {...toggle('breakfastIncluded')}
        />
        <ToggleRow
          text="Free cancellation"
          icon="solar:check-circle-linear"
          {...toggle('freeCancellation')}
        />
        <ToggleRow
          text="No prepayment needed"
          icon="solar:wallet-linear"
          {...toggle('noPrepayment')}
        />
      </View>
      <MainButton text="Save Room" onPress={save} />
    </Card>
  );
}

/**
 * A field that takes an equal share of its Row, so that two of them fill it side by side.
 */
const Half = (props: ComponentProps<typeof Field>) => (
  <View style={{ flex: 1 }}>
    <Field {...props} />
  </View>
);

interface StepperProps {
  label: string;
  value: number;
  onChange: (value: number) => void;
}

/**
 * Keeps no number and knows no limits: it asks for one less or one more than the value it was
 * given, and the handler from guests applies the floor. The number is a live region, so screen
 * readers announce it when it changes.
 */
const Stepper = ({ label, value, onChange }: StepperProps) => (
  <View style={{ flex: 1 }}>
    <Text preset="label">{label}</Text>
    <Row gap={4}>
      <IconButton
        icon="solar:minus-linear"
        label={`One less: ${label}`}
        color={HOTEL_COLORS.main}
        onPress={() => onChange(value - 1)}
      />
      <Text preset="heading" align="center" aria-live="polite" style={{ minWidth: 28 }}>
        {value}
      </Text>
      <IconButton
        icon="solar:add-linear"
        label={`One more: ${label}`}
        color={HOTEL_COLORS.main}
        onPress={() => onChange(value + 1)}
      />
    </Row>
  </View>
);
