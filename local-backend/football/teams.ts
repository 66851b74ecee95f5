/** By group, each with the flag that its country is known by. */
const GROUPS = `Mexico 🇲🇽, South Korea 🇰🇷, Denmark 🇩🇰, Ghana 🇬🇭
Canada 🇨🇦, Switzerland 🇨🇭, Qatar 🇶🇦, Cameroon 🇨🇲
Brazil 🇧🇷, Morocco 🇲🇦, Poland 🇵🇱, Jordan 🇯🇴
United States 🇺🇸, Australia 🇦🇺, Serbia 🇷🇸, Ecuador 🇪🇨
Germany 🇩🇪, Nigeria 🇳🇬, Sweden 🇸🇪, Panama 🇵🇦
Netherlands 🇳🇱, Japan 🇯🇵, Tunisia 🇹🇳, Paraguay 🇵🇾
Belgium 🇧🇪, Iran 🇮🇷, Egypt 🇪🇬, New Zealand 🇳🇿
Spain 🇪🇸, Uruguay 🇺🇾, Saudi Arabia 🇸🇦, Uzbekistan 🇺🇿
France 🇫🇷, Senegal 🇸🇳, Norway 🇳🇴, Iraq 🇮🇶
Argentina 🇦🇷, Austria 🇦🇹, Algeria 🇩🇿, South Africa 🇿🇦
Portugal 🇵🇹, Colombia 🇨🇴, Turkey 🇹🇷, Ivory Coast 🇨🇮
England 🏴, Croatia 🇭🇷, Italy 🇮🇹, Chile 🇨🇱`;

export interface Team {
  name: string;
  flag: string;
}

export const groups = GROUPS.split('\n').map((line, index) => ({
  code: String.fromCharCode(65 + index),
  teams: line.split(', ').map((entry): Team => {
    const gap = entry.lastIndexOf(' ');
    return { name: entry.slice(0, gap), flag: entry.slice(gap + 1) };
  }),
}));

/** Some of the many who take part. The server never tells the whole name of somebody else. */
export const crowd = [
  'Dilan O***',
  'أحمد ك***',
  'شیلان م***',
  'Mustafa A***',
  'ڕێبین س***',
  'زينب ح***',
  'Karwan H***',
  'Noor J***',
  'علي ر***',
  'Lana B***',
  'هەژار ع***',
  'Yousif T***',
  'مريم ن***',
  'Shwan Q***',
  'Hawre D***',
  'حسين ف***',
  'Rania S***',
  'ئاسۆ ک***',
  'Omar Z***',
  'سارة ع***',
] as const;
