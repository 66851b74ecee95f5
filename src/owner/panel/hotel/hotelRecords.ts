/** A kind of room that a hotel offers. Amounts are in dinars; "" until one was typed. */
export interface HotelRoomType {
  id: string;
  name: string;
  bed: string;
  size: string;
  price: number | '';
  discount_price: number | '';
  capacity: { adults: number; children: number };
  breakfastIncluded: boolean;
  freeCancellation: boolean;
  noPrepayment: boolean;
  /** How many rooms there are of it. */
  available: number;
  /** It was added on this device. */
  isNew: boolean;
}

export const newRoom = (): HotelRoomType => ({
  id: `room-${Date.now()}`,
  name: '',
  bed: '',
  size: '',
  price: '',
  discount_price: '',
  capacity: { adults: 2, children: 1 },
  breakfastIncluded: true,
  freeCancellation: true,
  noPrepayment: true,
  available: 10,
  isNew: true,
});

export interface HotelPhoto {
  id: string;
  uri: string;
  label: string;
  isNew: boolean;
}

/** The number that a text begins with: "85.5" is 85, and what begins with none is 0. */
export const readWholeNumber = (text: string) => parseInt(text, 10) || 0;

/** In the order in which they can be chosen. */
export const HOTEL_AMENITIES = [
  { key: 'wifi', label: 'Free WiFi', icon: 'solar:wi-fi-router-linear' },
  { key: 'pool', label: 'Swimming Pool', icon: 'solar:swimming-linear' },
  { key: 'spa', label: 'Spa & Wellness', icon: 'solar:leaf-linear' },
  { key: 'gym', label: 'Fitness Center', icon: 'solar:dumbbell-linear' },
  { key: 'parking', label: 'Free Parking', icon: 'solar:car-linear' },
  { key: 'restaurant', label: 'Restaurant', icon: 'solar:chef-hat-linear' },
  { key: 'bar', label: 'Bar & Lounge', icon: 'solar:wineglass-linear' },
  { key: 'room_service', label: 'Room Service', icon: 'solar:cart-3-linear' },
  { key: 'laundry', label: 'Laundry', icon: 'solar:washing-machine-linear' },
  { key: 'shuttle', label: 'Airport Shuttle', icon: 'solar:bus-linear' },
  { key: 'ac', label: 'Air Conditioning', icon: 'solar:temperature-linear' },
  { key: 'breakfast', label: 'Breakfast', icon: 'solar:cup-hot-linear' },
  { key: 'concierge', label: 'Concierge', icon: 'solar:bell-linear' },
  { key: 'safe', label: 'In-room Safe', icon: 'solar:lock-linear' },
  { key: 'tv', label: 'Flat-screen TV', icon: 'solar:monitor-linear' },
  { key: 'minibar', label: 'Minibar', icon: 'solar:cup-hot-linear' },
  { key: 'balcony', label: 'Balcony', icon: 'solar:sun-2-linear' },
  { key: 'jacuzzi', label: 'Jacuzzi', icon: 'solar:bath-linear' },
  { key: 'ev_charging', label: 'EV Charging', icon: 'solar:electric-refueling-linear' },
] as const;
