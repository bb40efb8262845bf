/*
 * Renders a PeopleList without people and checks that no bare string is a direct child of its root
 * view, which React Native would refuse to draw.
 */
import { render } from '@testing-library/react-native';
import { PeopleList } from './PeopleList';
import { usePeopleSearch } from './usePeopleSearch';

function Found() {
  return <PeopleList search={usePeopleSearch()} data={[]} keyExtractor={String} renderItem={() => null} />;
}

test('no text stands outside a text view, which a browser forgives and a phone does not', () => {
  const { children } = render(<Found />).toJSON() as { children: unknown[] };
  expect(children).not.toContainEqual(expect.any(String));
});
