import { ClockOutlined, GenericStateView, palette } from '#/designsystem';

/** Stands in the route tables for a screen that this version doesn't have. */
export const UnavailableScreen = () => (
  <GenericStateView
    icon={{ Component: ClockOutlined, color: palette.neutral[500] }}
    title="Not available yet"
    subtitle="This part of TAVRO isn’t in this version."
  />
);
