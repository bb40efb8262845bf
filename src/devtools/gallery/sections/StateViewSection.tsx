/*
 * Shows the full-space state views, each in a Stage of equal height: an empty state with link and
 * buttons, the generic error, and a bare one with just an icon and a title.
 */
import { ColoredSessions, GenericErrorView, GenericStateView, LibraryOutlined } from '#/designsystem';
import { delayPromise } from '#/foundation/async';
import { Row, Stage } from '../Specimens';

/**
 * Returns a promise that stays pending for a second, so the buttons have an asynchronous action to
 * wait for.
 */
const work = () => delayPromise(1000);

export function StateViewSection() {
  return (
    <Row>
      <Stage height={420}>
        <GenericStateView
          icon={{ Component: ColoredSessions }}
          title="No sessions yet"
          subtitle="Meet your band and listen together, wherever you are."
          link={{ title: 'Learn more' }}
          button={{
            primary: { title: 'Start a session', onPress: work },
            secondary: { title: 'Not now', onPress: work },
            isFullWidth: true,
          }}
        />
      </Stage>
      <Stage height={420}>
        <GenericErrorView onPressRetry={work} />
      </Stage>
      <Stage height={420}>
        <GenericStateView icon={{ Component: LibraryOutlined, size: 72 }} title="This folder is empty" />
      </Stage>
    </Row>
  );
}
