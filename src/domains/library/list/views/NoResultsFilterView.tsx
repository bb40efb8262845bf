import { GenericStateView, palette, spacing } from '#/designsystem';
import { FiltersOutlined } from '../../filters/icons';

const Icon = { Component: FiltersOutlined, color: palette.neutral[500] };

export function NoResultsFilterView({ height }: { height?: number }) {
  return (
    <GenericStateView
      icon={Icon}
      title="No matching results"
      subtitle="Try another filter"
      containerStyles={{ height, marginBottom: 0 }}
      headerStyles={height ? undefined : { marginBottom: spacing.jb }}
    />
  );
}
