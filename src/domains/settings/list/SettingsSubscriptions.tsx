import { CaretRightOutlined, CrownOutlined } from '#/designsystem';
import { SettingsItem } from '../components/SettingsItem';
import { handleSubscriptions } from './useSettingsHandlers';

export const SettingsSubscriptions = () => (
  <SettingsItem
    title="Plans & credits"
    Icon={CrownOutlined}
    AddonRight={CaretRightOutlined}
    onPress={handleSubscriptions}
  />
);
