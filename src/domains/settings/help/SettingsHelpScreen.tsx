import { StyleSheet } from 'react-native';
import { Help, UserMessageOutlined, spacing } from '#/designsystem';
import { SettingsItem } from '../components/SettingsItem';
import { SettingsPage } from '../components/SettingsPage';
import { useSettingsHelpHandlers } from './useSettingsHelpHandlers';

export function SettingsHelpScreen() {
  const { handleFAQ, handleCustomerSupport } = useSettingsHelpHandlers();
  return (
    <SettingsPage contentContainerStyle={styles.page}>
      <SettingsItem title="FAQ" Icon={Help} position="first" onPress={handleFAQ} />
      <SettingsItem
        title="Customer support"
        Icon={UserMessageOutlined}
        position="last"
        onPress={handleCustomerSupport}
      />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: spacing.md } });
