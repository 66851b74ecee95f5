/**
 * Supplies the English map texts, with separate messages for three location failures: the feature
 * missing from the build, the phone giving no position, and permission refused. The first and last
 * have their own title, while locationOffText is a body only.
 */
export const map = {
  viewBusinessPage: 'View business page',
  showCentersOnMap: 'Show centers on map',
  businessInfo: 'Business Information',
  you: 'You',
  myLocation: 'My location',
  locationUnavailable: 'Location Not Available',
  locationUnavailableText: 'Location feature is not available in this build',
  locationOffText: "Your phone didn't say where you are. Check that its location is switched on.",
  locationRefused: 'Location Permission Required',
  locationRefusedText: 'Please allow location access to show your location on the map',
  yourLocation: 'Your Location',
};
