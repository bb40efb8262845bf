import { FlashListMaxHeightWrapper, List, NoResultsView, type ListProps } from '#/designsystem';

type Props<Person> = Pick<ListProps<Person>, 'data' | 'keyExtractor' | 'renderItem'>;

/** The people that a search has found. */
export function PeopleList<Person>(props: Props<Person>) {
  return (
    <FlashListMaxHeightWrapper
      render={({ height }) => (
        <List
          {...props}
          keyboardShouldPersistTaps="always"
          ListEmptyComponent={<NoResultsView height={height} />}
        />
      )}
    />
  );
}
