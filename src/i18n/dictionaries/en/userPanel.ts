/**
 * Supplies the English user panel texts for the feed, its shortcuts and the state of a business
 * registration. feedQuicks and feedQuicksDesc share the same four keys, label in one and
 * explanation in the other, so a new shortcut needs both.
 */
export const userPanel = {
  myFeeds: 'My feed',
  stories: 'Stories',
  story: 'Story',
  posts: 'Posts',
  noFeed: 'Nothing here yet',
  feedQuicks: {
    stories: 'Stories',
    posts: 'Posts',
    following: 'Favorites',
    manage: 'Manage',
  },
  feedQuicksDesc: {
    stories: 'Watch the latest stories',
    posts: "See what's new",
    following: 'Businesses you saved',
    manage: 'Manage your stories and posts',
  },
  registerBusinessCTA: {
    cta: 'Add New Business',
    rejectionTitle: 'Your business registration was rejected',
    rejectionReasonLabel: 'Reason:',
    editAndResubmit: 'Edit and resubmit',
    pendingTitle: 'Registration under review',
    pendingDescription: 'Your business registration is under review. This usually takes up to 48 hours.',
  },
};
