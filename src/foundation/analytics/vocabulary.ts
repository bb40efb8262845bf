export const AnalyticsPlatformName = {
  Desktop: 'Desktop',
  Mobile: 'Mobile',
  Plugin: 'Plugin',
  Web: 'Web',
} as const;
export type AnalyticsPlatformName = keyof typeof AnalyticsPlatformName;

/** The area of the service that a screen, an event or a request belongs to. */
export const AnalyticsApplication = {
  Account: 'Account',
  Dashboard: 'Dashboard',
  Distribution: 'Distribution',
  Feedback: 'Feedback',
  GuestSite: 'Guest Site',
  Mastering: 'Mastering',
  Messages: 'Messages',
  Network: 'Network',
  Plugins: 'Plugins',
  Profile: 'Profile',
  Projects: 'Projects',
  Samples: 'Samples',
  Sessions: 'Sessions',
  Platform: 'Platform',
  Blog: 'Blog',
  Learn: 'Learn',
} as const;
export type AnalyticsApplication = (typeof AnalyticsApplication)[keyof typeof AnalyticsApplication];
