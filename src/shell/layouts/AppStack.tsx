/*
 * Nests the providers of a signed-in user around the navigator. Screens and ModalProvider are
 * siblings inside all of them, so modals can reach the same contexts as the screens do.
 */
import { PlayerProvider } from '#/core/player';
import { KeyboardListeners, ModalProvider, ScreenLayer } from '#/designsystem';
import { ChatClientProvider } from '#/domains/messages';
import { AccountInformationProvider } from './AccountInformationProvider';
import { AppStackContent } from './AppStackContent';
import { BottomSheetProviders } from './BottomSheetProviders';
import { useCatalogueOverride } from './useCatalogueOverride';

function Screens() {
  // BottomSheetProviders reads the same flag to drop its own sheets, so the two must switch
  // together. Reading it in this small component keeps a change from redrawing the providers
  // above.
  const { shouldOverrideProdBehaviour } = useCatalogueOverride();
  return (
    <ScreenLayer holdsSheets={shouldOverrideProdBehaviour}>
      <AppStackContent />
    </ScreenLayer>
  );
}

/** Everything that exists only while somebody is signed in. No provider here holds its children back. */
export function AppStack() {
  return (
    <PlayerProvider>
      <KeyboardListeners>
        <AccountInformationProvider>
          <ChatClientProvider>
            <BottomSheetProviders>
              <Screens />
              <ModalProvider />
            </BottomSheetProviders>
          </ChatClientProvider>
        </AccountInformationProvider>
      </KeyboardListeners>
    </PlayerProvider>
  );
}
