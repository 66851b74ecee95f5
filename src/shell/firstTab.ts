// The page of the first tab, and the lists that it leads to, in one piece. Were they loaded one by
// one, the bundler would put what they share among the scripts that hold up the start.
export { default as CategoryBusinessesScreen } from '@/directory/category-list/CategoryBusinessesScreen';
export { prefetchHomeData } from '@/directory/home/homeData';
export { MenusPage } from '@/first-tab/MenusPage';
export { warmHomeDataCache } from '@/first-tab/warmUp';
