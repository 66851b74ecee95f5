import type { Routes } from '../protocol';
import * as lists from './businessLists';
import * as favourites from './favourites';
import * as home from './home';

export const directoryRoutes: Routes = {
  forEverybody: {
    'GET /main/cat-list': home.listCategories,
    'GET /category/list': home.listCategories,
    'GET /main/cat-subcategories/{category}': lists.listSubcategories,
    'GET /main/categories-with-businesses': lists.listCategoriesWithBusinesses,
    'GET /main/business-list': lists.listBusinesses,
    'GET /main/businesses-with-menu': lists.listBusinessesWithMenu,
    'GET /menu/businesses-with-items': lists.listBusinessesWithMenu,
    'GET /stories/all': home.listStories,
    'GET /main/get-province': home.listProvinces,
    'GET /slideshows': home.listSlides,
    'GET /menu/home-special-businesses': home.listSpecialBusinesses,
    'GET /menu/home-discount-businesses': home.listDiscountBusinesses,
  },
  forSignedIn: {
    'GET /user/favorites': favourites.listFavourites,
    'POST /user/favorites': favourites.addFavourite,
    'DELETE /user/favorites/{businessId}': favourites.removeFavourite,
  },
};
