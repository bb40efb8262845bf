import { PlayerProvider } from '#/core/player';
import { KeyboardListeners, ModalProvider } from '#/designsystem';
import { ChatClientProvider } from '#/domains/messages';
import { AccountInformationProvider } from './AccountInformationProvider';
import { AppStackContent } from './AppStackContent';
import { BottomSheetProviders } from './BottomSheetProviders';

/** Everything that exists only while somebody is signed in. No provider here holds its children back. */
export function AppStack() {
  return (
    <PlayerProvider>
      <KeyboardListeners>
        <AccountInformationProvider>
          <ChatClientProvider>
            <BottomSheetProviders>
              <AppStackContent />
              <ModalProvider />
            </BottomSheetProviders>
          </ChatClientProvider>
        </AccountInformationProvider>
      </KeyboardListeners>
    </PlayerProvider>
  );
}
