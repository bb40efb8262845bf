/*
 * Shows an alert in each of four palettes, with the title, content and icon variously left out,
 * and an ordered list as the content of the first.
 */
import { Alert, CheckCircleFilled, OrderedList } from '#/designsystem';

const Steps = ['Upload the same audio files', 'Enter the same codes and the original release date', 'Submit'];

export function NoticeSection() {
  return (
    <>
      <Alert palette="default" title="Moving a release" content={<OrderedList data={Steps} />} />
      <Alert palette="success" Icon={CheckCircleFilled} title="Your release is live" />
      <Alert palette="warning" content="This amount leaves out the fees of your bank." />
      <Alert palette="danger" title="Payout failed" content="Check your account details and try again." />
    </>
  );
}
