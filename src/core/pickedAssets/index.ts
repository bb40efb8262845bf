export * from './importAssetStore';
export * from './miniLibraryStore';
