import { Button, Container } from '#/designsystem';

/** For a story of something that has to be opened. */
export const OpenButton = ({ onPress }: { onPress(): void }) => (
  <Container isPageLayout>
    <Button title="Open" onPress={onPress} />
  </Container>
);
