import type { StudioContent } from '../library/items';

export const nightDrive = (): StudioContent => ({
  song: { tune: 0, seconds: 96 },
  lyrics: `[Verse 1]
Half past two, the city's humming low
Amber lights in rows along the coast
Your jacket on the seat, the radio
Still playing what we used to play the most

[Chorus]
Night drive, nowhere to be
White lines running out to the sea
Hold on, the dark's on our side
We're wide awake on a night drive

[Verse 2]
Petrol station coffee going cold
The map is in the glovebox, let it lie

[Bridge]
And if the morning finds us
Let it find us far from here

[Chorus]
Night drive, nowhere to be
White lines running out to the sea
Hold on, the dark's on our side
We're wide awake on a night drive`,
});
