/** How the city choice of the menus tab stands. */
export type CityStatus = 'detecting' | 'attention' | 'selected' | 'unsupported';

export interface HeaderProps {
  cityLabel?: string;
  cityStatus?: CityStatus;
  cityStatusLabel?: string;
  onCityPress?: () => void;
  leftAction?: 'menu' | 'addresses';
}

export default function Header(_props: HeaderProps) {
  return null;
}
