/*
 * Shows the carousel with three plain coloured cards, once starting over after the last card and
 * once stopping there, both with the same interval.
 */
import { View } from 'react-native';
import type { Meta } from '#/devtools/storyKit';
import { ShowcaseCarousel } from './ShowcaseCarousel';

export default { title: 'Domains/Core/Components/ShowcaseCarousel' } satisfies Meta;

const cards = ['red', 'blue', 'green'].map((backgroundColor) => () => (
  <View style={{ flex: 1, backgroundColor }} />
));

export const Default = () => <ShowcaseCarousel cards={cards} canLoop autoPlayInterval={3000} />;
export const NoLoop = () => <ShowcaseCarousel cards={cards} canLoop={false} autoPlayInterval={3000} />;
