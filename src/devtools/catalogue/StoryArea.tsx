import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container, palette, Text } from '#/designsystem';
import type { Args } from '../storyKit/types';
import type { Story } from './storiesOf';

class StoryBoundary extends Component<PropsWithChildren, { failure?: string }> {
  state: { failure?: string } = {};

  static getDerivedStateFromError = (error: unknown) => ({ failure: String(error) });

  render() {
    if (this.state.failure === undefined) return this.props.children;
    return (
      <Container isPageLayout>
        <Text size="lg">This story failed to draw</Text>
        <Text testID="story-failure" color={palette.danger[300]}>
          {this.state.failure}
        </Text>
      </Container>
    );
  }
}

export const StoryArea = ({ story, args }: { story: Story; args: Args }) => (
  <View role="main" aria-label={`${story.title}: ${story.name}`} testID="story" style={styles.area}>
    <StoryBoundary>
      <story.View args={args} />
    </StoryBoundary>
  </View>
);

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
