// The page of the first tab, and the lists that it leads to, in one piece. Were they loaded one by
// one, the bundler would put what they share among the scripts that hold up the start.
export { default as CategoryBusinessesScreen } from '@/directory/CategoryBusinessesScreen';
export { prefetchHomeData } from '@/menus/homeData';
export { MenusPage } from '@/menus/MenusPage';
export { warmHomeDataCache } from '@/menus/warmUp';
