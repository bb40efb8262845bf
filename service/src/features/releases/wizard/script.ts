/** Runs in the page, after `id` and `helpCentre` are set. Elements with an id are globals there. */
export const Script = `
  const Fields = 'isRevision title artist hasCoverSong releaseTargetDate coverSeed issue tracks { trackId name libraryAssetId needsAudio }';
  const Refusals = {
    TrackReuseError: 'One of these tracks is already used in another release.',
    DistributionMasterOrOriginalAssetAlreadyAdded: 'The release already contains another version of this track.',
    MaxAllowedAssetsPerRelease: 'This release has as many tracks as a release can have.',
    ReleaseNotEditable: 'This release can no longer be edited.',
  };
  const [Tracks, Details, Review, Done] = [0, 1, 2, 3];
  const main = document.querySelector('main');
  const fields = details.elements;
  const newSeed = () => Math.random().toString(36).slice(2);
  let edition, coverSeed, step = Tracks, canLeaveUnsaved = false;

  function element(tag, properties, ...children) {
    const made = Object.assign(document.createElement(tag), properties);
    made.append(...children);
    return made;
  }
  const rowButton = (text, ariaLabel, onclick) => element('button', { className: 'text', ariaLabel, onclick }, text);

  /** One thing at a time, with its failure told in words. */
  const action = (work) => async (event) => {
    event?.preventDefault();
    if (main.inert) return;
    const focused = document.activeElement;
    main.inert = true;
    failure.textContent = '';
    try {
      await work();
    } catch (error) {
      failure.textContent = error.advice ?? Refusals[error.message] ?? 'Something went wrong. Please try again.';
    }
    draw();
    // The second half of a double tap would meet the next step's button, or the next track's.
    await new Promise((resolve) => setTimeout(resolve, 400));
    main.inert = false;
    if (!picker.open) focused.focus();
  };
  const advise = (advice) => { throw { advice }; };

  async function save(input) {
    ({ edition } = await tavro.graphql(
      'mutation saveReleaseEdition($id: ID!, $input: ReleaseEditionInput!) { edition: saveReleaseEdition(id: $id, input: $input) { ' + Fields + ' } }',
      { id, input },
    ));
  }
  const saveDetails = () => save({
    coverSeed,
    title: fields.releaseTitle.value,
    artist: fields.artist.value,
    hasCoverSong: fields.hasCoverSong.checked,
    releaseTargetDate: fields.date.value ? new Date(fields.date.value + 'T00:00').toISOString() : null,
  });
  const heldTracks = () => edition.tracks.map(({ trackId }) => ({ trackId }));

  /** Offers the library's tracks; the choice takes the given place in the release. */
  const pickFor = (place) => action(async () => {
    const { releasableTracks } = await tavro.graphql('query releasableTracks { releasableTracks { libraryAssetId name isMaster } }');
    const offered = releasableTracks.filter((one) => !edition.tracks.some((held) => held.libraryAssetId === one.libraryAssetId));
    toLibrary.hidden = offered.length > 0;
    if (offered.length === 0) advise('Your library has no track that could be added.');
    choices.replaceChildren(...offered.map(({ libraryAssetId, name, isMaster }) =>
      element('li', {}, element('span', {}, name), isMaster ? element('small', {}, 'Master') : '',
        rowButton('Add', 'Add ' + name, action(() => {
          picker.close();
          const wanted = heldTracks();
          wanted[place] = { ...wanted[place], libraryAssetId };
          return save({ tracks: wanted });
        })))));
    picker.showModal();
  });

  const trackRow = ({ trackId, name, needsAudio }, place) =>
    element('li', {}, element('span', {}, name),
      needsAudio ? rowButton('Add audio', 'Add audio for ' + name, pickFor(place)) : '',
      edition.isRevision ? '' : rowButton('✕', 'Remove ' + name, action(() => save({ tracks: heldTracks().filter((held) => held.trackId !== trackId) }))));

  function draw() {
    const { isRevision, title, artist, releaseTargetDate: date, tracks: held } = edition;
    document.querySelectorAll('section').forEach((section, index) => (section.hidden = index !== step));
    [...steps.children].forEach((mark, index) => {
      mark.className = index <= step ? 'reached' : '';
      mark.ariaCurrent = index === step ? 'step' : null;
    });
    for (const image of document.images) image.src = '/covers/' + coverSeed + '.svg';
    heading.textContent = isRevision ? 'Edit release' : 'New release';
    issue.hidden = !edition.issue || step === Done;
    issue.textContent = edition.issue;
    tracksHint.textContent = isRevision ? 'The tracks of a live release can’t be changed.' : 'Choose them from your library. Masters sound best in the stores.';
    tracks.replaceChildren(...held.map(trackRow));
    addTrack.hidden = dateField.hidden = isRevision;
    addTrack.onclick = pickFor(held.length);
    summaryTitle.textContent = title;
    const when = date ? new Date(date).toLocaleDateString('en-US', { dateStyle: 'medium' }) : 'As soon as possible';
    summary.textContent = [artist, held.length + (held.length === 1 ? ' track' : ' tracks'), isRevision ? '' : when].join('\\n');
    leave.hidden = step === Done;
    leave.textContent = canLeaveUnsaved ? 'Close without saving' : 'Save and close';
    previous.hidden = step === Tracks || step === Done;
    next.textContent = ['Continue', 'Continue', isRevision ? 'Submit changes' : 'Submit release', 'Done'][step];
  }

  const finishStep = [
    () => {
      if (edition.tracks.length === 0) advise('Add at least one track.');
      if (edition.tracks.some((track) => track.needsAudio)) advise('Every track needs its audio.');
    },
    () => (details.checkValidity() ? saveDetails() : advise('A release needs a title and an artist.')),
    () => tavro.graphql('mutation submitReleaseEdition($id: ID!) { submitReleaseEdition(id: $id) { id } }', { id }),
  ];
  next.onclick = details.onsubmit = action(async () => {
    if (step === Done) return tavro.send('NavigateBack');
    await finishStep[step]();
    step++;
    canLeaveUnsaved = false;
    content.scrollTop = 0;
  });
  previous.onclick = action(() => step--);
  newCover.onclick = () => {
    coverSeed = newSeed();
    draw();
  };
  help.onclick = action(() => tavro.send('NavigateToUrl', helpCentre + '/requests/new'));
  toLibrary.onclick = action(() => tavro.send('NavigateToMobileScreen', { screen: 'Home', params: { screen: 'Library' } }));
  // The application blocks its back button here, so a save that fails or hangs must not keep anybody in.
  leave.onclick = action(async () => {
    if (!canLeaveUnsaved) {
      canLeaveUnsaved = true;
      await saveDetails();
    }
    await tavro.send('NavigateBack');
  });

  tavro.start(async () => {
    ({ edition } = await tavro.graphql('query releaseEdition($id: ID!) { edition: releaseEdition(id: $id) { ' + Fields + ' } }', { id }));
    coverSeed = edition.coverSeed ?? newSeed();
    fields.releaseTitle.value = edition.title;
    fields.artist.value = edition.artist;
    fields.hasCoverSong.checked = edition.hasCoverSong;
    // The Swedish form of a date is the one that a date field takes.
    if (edition.releaseTargetDate) fields.date.value = new Date(edition.releaseTargetDate).toLocaleDateString('sv');
    draw();
  });`;
