export const map = {
  viewBusinessPage: 'View business page',
  showCentersOnMap: 'Show centers on map',
  businessInfo: 'Business Information',
  you: 'You',
  myLocation: 'My location',
};
