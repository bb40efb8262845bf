import { Button } from '#/designsystem';
import {
  AnalyticsApplication,
  CtaGoal,
  CtaType,
  getAnalytics,
  InteractionSource,
} from '#/foundation/analytics';
import { navigate, ScreenName } from '#/foundation/navigation';
import type { MasterPreviewParamList } from '../params';

type Props = MasterPreviewParamList['MasterPreviewChooseFormat'] & { isDisabled: boolean };

export function CreateMasterButton({ isDisabled, ...setup }: Props) {
  function chooseFormat() {
    void getAnalytics().trackCTAClicked(
      {
        ctaGoal: CtaGoal.ChooseFormat,
        ctaType: CtaType.Button,
        ctaText: 'Create Master',
        interactionSource: InteractionSource.MasterFormatModal,
      },
      AnalyticsApplication.Mastering,
    );
    navigate(ScreenName.MasterPreviewChooseFormat, setup);
  }
  return <Button title="Create master" size="md" isRounded isDisabled={isDisabled} onPress={chooseFormat} />;
}
