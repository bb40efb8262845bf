import { InfoFilled, modalStore, palette, TouchableIcon } from '#/designsystem';

const Title = 'How to find my release URL?';

const explain = () =>
  modalStore.open({
    header: { title: Title, Icon: () => <InfoFilled size={48} color={palette.neutral[50]} /> },
    content: {
      text: 'On your web browser, search for your release profile on Spotify or Apple Music. Once on your release page, copy and paste the whole URL here.',
    },
    footer: { submitButton: { title: 'Got it' } },
  });

export const FindURLTooltipButton = () => (
  <TouchableIcon
    testID="tooltip-button"
    Icon={InfoFilled}
    size={20}
    color={palette.neutral[50]}
    accessibilityLabel={Title}
    onPress={explain}
  />
);
