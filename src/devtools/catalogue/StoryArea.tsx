/*
 * Draws one story with its args in an area that measures itself. Each layout leads to `measure`,
 * then to the area's state, then through `WindowAreaContext` to the story. An error thrown while
 * the story draws stays within the boundary, which shows its text instead.
 */
import { Component, useRef, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { Container, palette, Text, WindowAreaContext } from '#/designsystem';
import type { Args } from '../storyKit/types';
import type { Story } from './storiesOf';

class StoryBoundary extends Component<PropsWithChildren, { failure?: string }> {
  state: { failure?: string } = {};

  static getDerivedStateFromError = (error: unknown) => ({ failure: String(error) });

  render() {
    // Compared with `undefined`, since a thrown empty string is a failure too. Nothing here clears
    // it, so only a new mount draws the story again.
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

/** To what lays itself out by the window, the area is the window. */
export function StoryArea({ story, args }: { story: Story; args: Args }) {
  const view = useRef<View>(null);
  // Undefined until the first layout has been measured.
  const [area, setArea] = useState<LayoutRectangle>();
  const measure = () =>
    view.current?.measureInWindow((x, y, width, height) => setArea({ x, y, width, height }));

  return (
    <View
      ref={view}
      role="main"
      aria-label={`${story.title}: ${story.name}`}
      testID="story"
      onLayout={measure}
      style={styles.area}
    >
      <WindowAreaContext value={area}>
        <StoryBoundary>
          <story.View args={args} />
        </StoryBoundary>
      </WindowAreaContext>
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
