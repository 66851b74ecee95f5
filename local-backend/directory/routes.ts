/*
 * Maps the requests of the directory to their handlers, in three groups by who may send them:
 * everybody, the control requests and signed-in people. A key is the method and the path, and a
 * name in braces reaches the handler as a parameter, as stories and favourites read `businessId`.
 */
import type { Routes } from '../protocol';
import * as lists from './businessLists';
import { readBusiness } from './businessPage';
import * as favourites from './favourites';
import * as home from './home';
import * as reviews from './reviews';
import * as stories from './stories';

/**
 * Some handlers answer two paths, so a change to one of them shows in both. The follow paths and
 * the favourites paths are served by the same module and work on one list. Handlers that need a
 * `person` belong in the last group, since the others are not typed to receive one.
 */
export const directoryRoutes: Routes = {
  forEverybody: {
    'GET /main/cat-list': home.listCategories,
    'GET /category/list': home.listCategories,
    'GET /main/cat-subcategories/{category}': lists.listSubcategories,
    'GET /main/categories-with-businesses': lists.listCategoriesWithBusinesses,
    'GET /main/business-list': lists.listBusinesses,
    'GET /main/businesses-with-menu': lists.listBusinessesWithMenu,
    'GET /menu/businesses-with-items': lists.listBusinessesWithMenu,
    'POST /main/business-id': readBusiness,
    'GET /main/business/{businessId}/reviews/summary': reviews.readSummary,
    'GET /main/business/{businessId}/reviews': reviews.listReviews,
    'GET /stories/all': stories.listStories,
    'GET /businesses/{businessId}/stories': stories.listStoriesOf,
    'GET /main/get-province': home.listProvinces,
    'GET /slideshows': home.listSlides,
    'GET /menu/home-special-businesses': home.listSpecialBusinesses,
    'GET /menu/home-discount-businesses': home.listDiscountBusinesses,
  },
  control: {
    'POST /review': reviews.moderateReview,
  },
  forSignedIn: {
    'POST /main/business/{businessId}/reviews': reviews.writeReview,
    'GET /user/businesses/{businessId}/follow-status': favourites.readFollowStatus,
    'POST /user/businesses/{businessId}/follow': favourites.follow,
    'DELETE /user/businesses/{businessId}/follow': favourites.unfollow,
    'GET /user/favorites': favourites.listFavourites,
    'POST /user/favorites': favourites.addFavourite,
    'DELETE /user/favorites/{businessId}': favourites.removeFavourite,
  },
};
