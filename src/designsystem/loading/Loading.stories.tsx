import { useEffect, useState } from 'react';
import { CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { Container } from '../layout';
import { Loading } from './Loading';
import { LoadingIndicator } from './LoadingIndicator';

type Story = StoryObj<{ text?: string; size?: number; progress?: number }>;

export default { title: 'DesignSystem/Loading', decorators: [CenterViewDecorator] } satisfies Meta;

const Row = ({ progress, sizes = [20, 30, 40, 50] }: { progress?: number; sizes?: number[] }) => (
  <Container direction="row" style={{ alignItems: 'center', columnGap: 10, paddingVertical: 5 }}>
    {sizes.map((size) => (
      <LoadingIndicator key={size} size={size} progress={progress} />
    ))}
  </Container>
);

function MovingRow() {
  // In tenths, which add up exactly.
  const [tenths, setTenths] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setTenths((now) => (now >= 10 ? 1 : Math.min(10, now + 2))), 1000);
    return () => clearInterval(timer);
  }, []);
  return <Row progress={tenths / 10} sizes={[50]} />;
}

export const DefaultLoading: Story = {
  argTypes: { text: { control: 'text' }, size: { control: 'number', defaultValue: 30 } },
  render: ({ text, size }) => <Loading text={text} size={size} />,
};

export const Indicator: Story = {
  argTypes: { size: { control: 'number', defaultValue: 30 } },
  render: ({ size }) => <LoadingIndicator size={size} />,
};

export const IndicatorWithProgress: Story = {
  argTypes: {
    size: { control: 'number', min: 10, max: 50, step: 2, defaultValue: 30 },
    progress: { control: 'number', min: 0, max: 1, step: 0.05, defaultValue: 0.3 },
  },
  render: ({ size, progress }) => <LoadingIndicator size={size} progress={progress} />,
};

export const ScreenLoading = () => <Loading text="Loading screen..." />;

export const IndicatorSizes = () => <Row />;

export const IndicatorWithProgressSizes = () => (
  <Container isPageLayout>
    <MovingRow />
    {[0.1, 0.3, 0.5, 0.7, 1].map((progress) => (
      <Row key={progress} progress={progress} />
    ))}
  </Container>
);
