import type { Meta } from '#/devtools/storyKit';
import { DistroShowcaseCarousel } from './DistroShowcaseCarousel';

export default { title: 'Domains/Distribution/Components/DistroShowcaseCarousel' } satisfies Meta;

export const Default = () => <DistroShowcaseCarousel />;
