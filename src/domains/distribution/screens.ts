// What `import()` names must not be imported by a story too: the bundler would leave it without a script to load.
export { DistroShowcaseCarousel } from './onboarding/DistroShowcaseCarousel';
export { ReleaseInfoScreen } from './releaseInfo/ReleaseInfoScreen';
export { ReleasesScreen } from './ReleasesScreen';
export { ReleaseWizardScreen } from './wizard/ReleaseWizardScreen';
