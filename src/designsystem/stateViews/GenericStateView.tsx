/*
 * Lays out a full state screen: icon, title, subtitle and link in a header, with up to two buttons
 * beneath. Incomplete actions are dropped first, and whether a primary one remains decides both
 * the layout and the buttons. Presses run through two busy trackers, whose flags come back as the
 * loading and disabled states.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { openURL } from '#/platform/links';
import { useBusyAction } from '../buttons';
import { useKeyboardAvoidingView } from '../keyboard';
import {
  GenericStateButtonContainer,
  GenericStateContainer,
  GenericStateHeaderContainer,
} from './containers';
import {
  GenericStateButton,
  MemorizedGenericStateHeader,
  MemorizedGenericStateIcon,
  MemorizedGenericStateLink,
  type GenericStateIcon,
} from './pieces';

/** Its button shows only when it has both a title and an `onPress`, and is busy until that has ended. */
export type GenericStateAction = { title?: string; onPress?: () => unknown };

type GenericStateViewProps = {
  icon?: GenericStateIcon;
  title?: string;
  subtitle?: string;
  link?: { title?: string; url?: string };
  button?: { primary: GenericStateAction; secondary?: GenericStateAction; isFullWidth?: boolean };
  containerStyles?: StyleProp<ViewStyle>;
  headerStyles?: StyleProp<ViewStyle>;
};

/**
 * An empty title counts as missing. The result has both fields required, so the code below can use
 * them without further checks.
 */
const ifComplete = (action?: GenericStateAction) =>
  action?.title && action.onPress ? { title: action.title, onPress: action.onPress } : undefined;

export function GenericStateView({
  icon,
  title,
  subtitle,
  link,
  button,
  containerStyles,
  headerStyles,
}: GenericStateViewProps) {
  const { animatedPaddingBottom } = useKeyboardAvoidingView();
  // The link runs on this tracker too, so while its URL opens the primary button shows as loading,
  // and while the primary action works the link is disabled.
  const [isMainBusy, whileMainBusy] = useBusyAction();
  const [isSecondaryBusy, whileSecondaryBusy] = useBusyAction();
  const primary = ifComplete(button?.primary);
  // Drawn only inside the primary button's block, so a complete secondary action without a primary
  // one shows nothing.
  const secondary = ifComplete(button?.secondary);
  // Either tracker disables both buttons, so neither can start a second action while one is
  // running.
  const bothButtons = { isFullWidth: button?.isFullWidth, isDisabled: isMainBusy || isSecondaryBusy };

  const url = link?.url;
  // A link with a title but no `url` is still drawn, and pressing it does nothing.
  function openLink() {
    if (url) void whileMainBusy(() => openURL(url));
  }

  return (
    <GenericStateContainer
      animatedPaddingBottom={animatedPaddingBottom}
      shouldButtonBeRendered={!!primary}
      isButtonFullWidth={button?.isFullWidth}
      containerStyles={containerStyles}
    >
      <GenericStateHeaderContainer
        shouldButtonBeRendered={!!primary}
        isWithIcon={!!icon?.Component}
        headerStyles={headerStyles}
      >
        <MemorizedGenericStateIcon icon={icon} />
        <MemorizedGenericStateHeader title={title} subtitle={subtitle} />
        <MemorizedGenericStateLink title={link?.title} isInProgress={isMainBusy} onPress={openLink} />
      </GenericStateHeaderContainer>
      {primary && (
        <GenericStateButtonContainer>
          <GenericStateButton
            {...bothButtons}
            title={primary.title}
            isLoading={isMainBusy}
            onPress={() => whileMainBusy(primary.onPress)}
          />
          {secondary && (
            <GenericStateButton
              {...bothButtons}
              isSecondary
              title={secondary.title}
              isLoading={isSecondaryBusy}
              onPress={() => whileSecondaryBusy(secondary.onPress)}
            />
          )}
        </GenericStateButtonContainer>
      )}
    </GenericStateContainer>
  );
}
