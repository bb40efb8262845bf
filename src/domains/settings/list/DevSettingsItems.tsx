import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import {
  BellOutlined,
  CaretRightOutlined,
  CatalogueIcon,
  Copy,
  Flag,
  PlayFilled,
  RefreshFilled,
  Text,
  UserMessageOutlined,
  spacing,
} from '#/designsystem';
import { delayPromise } from '#/foundation/async';
import { DevScreenName, ScreenName, navigate } from '#/foundation/navigation';
import { SettingsItem } from '../components/SettingsItem';

/** Lets the settings slide away before the next modal slides in. */
const LeavingMs = 500;

const leadsTo = (screen: DevScreenName) =>
  ({ AddonRight: CaretRightOutlined, position: 'middle', onPress: () => navigate(screen) }) as const;

const openStudio = () => navigate(ScreenName.StudioStack, { screen: ScreenName.StudioHome });
const openCatalogue = () => navigate(DevScreenName.CatalogueStack, { screen: DevScreenName.Catalogue });

const Caption = ({ children }: { children: string }) => (
  <Text contrast="low" role="heading" style={styles.caption}>
    {children}
  </Text>
);

export function DevSettingsItems() {
  const navigation = useNavigation();

  async function leaveThen(open: () => void) {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    await delayPromise(LeavingMs);
    open();
  }

  return (
    <View style={styles.block}>
      <Caption>Studio</Caption>
      <SettingsItem
        title="Studio"
        Icon={PlayFilled}
        AddonRight={CaretRightOutlined}
        onPress={() => leaveThen(openStudio)}
      />
      <Caption>DEV Build</Caption>
      <SettingsItem
        title="Who am I?"
        Icon={UserMessageOutlined}
        {...leadsTo(DevScreenName.WhoAmI)}
        position="first"
      />
      <SettingsItem title="Change env" Icon={RefreshFilled} {...leadsTo(DevScreenName.ChangeEnv)} />
      <SettingsItem
        title="Catalogue"
        Icon={CatalogueIcon}
        position="middle"
        onPress={() => leaveThen(openCatalogue)}
      />
      <SettingsItem title="Feature flags" Icon={Flag} {...leadsTo(DevScreenName.FeatureFlags)} />
      <SettingsItem title="Local storage" Icon={Copy} {...leadsTo(DevScreenName.LocalStorage)} />
      <SettingsItem title="Bugsnag" Icon={BellOutlined} {...leadsTo(DevScreenName.Bugsnag)} />
      <SettingsItem
        title="Asset Manager"
        Icon={Copy}
        {...leadsTo(DevScreenName.AssetManager)}
        position="last"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: spacing.sm },
  caption: { marginHorizontal: spacing.md, marginBottom: spacing.xxs },
});
