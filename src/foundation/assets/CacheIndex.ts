import { isSafeName } from '#/foundation/files';
import { AssetGroupCacheMetadata } from './AssetGroupCacheMetadata';

function parseEntry(stored: unknown) {
  const { assetGroup, sizeOnDiskInBytes } = stored as AssetGroupCacheMetadata;
  if (!Number.isInteger(sizeOnDiskInBytes) || sizeOnDiskInBytes < 0) {
    throw new Error('An entry of the stored index has no size');
  }
  // Paths are made anew from the ids, so that checking the ids is enough.
  return new AssetGroupCacheMetadata(assetGroup, sizeOnDiskInBytes);
}

const hasSafeNames = ({ assetGroup }: AssetGroupCacheMetadata) =>
  [assetGroup, ...assetGroup.assets].every(({ id }) => isSafeName(id));

// Addresses are never read back, and their signatures don't belong in plain storage.
const withoutSignatures = (key: string, value: unknown) =>
  key === 'url' && typeof value === 'string' ? value.split('?')[0] : value;

/** The cached groups, the least recently used first. Their total size never exceeds the capacity. */
export class CacheIndex {
  private readonly entries = new Map<string, AssetGroupCacheMetadata>();

  constructor(
    readonly capacity: number,
    private readonly onEvict: (id: string) => void,
  ) {}

  all() {
    return Array.from(this.entries.values());
  }

  totalSize() {
    return this.all().reduce((sum, entry) => sum + entry.sizeOnDiskInBytes, 0);
  }

  has(id: string) {
    return this.entries.has(id);
  }

  /** Looks a group up, which makes it the most recent. */
  use(id: string) {
    const entry = this.entries.get(id);
    if (entry) this.putLast(entry);
    return entry;
  }

  insert(entry: AssetGroupCacheMetadata) {
    this.putLast(entry);
    for (const id of this.entries.keys()) {
      if (this.totalSize() <= this.capacity) return;
      this.entries.delete(id);
      this.onEvict(id);
    }
  }

  remove(id: string) {
    this.entries.delete(id);
  }

  clear() {
    this.entries.clear();
  }

  dump() {
    return JSON.stringify(this.all(), withoutSignatures);
  }

  /** Throws when the text is no dump. */
  load(dump: string) {
    const stored: unknown = JSON.parse(dump);
    if (!Array.isArray(stored)) throw new Error('The stored index is not a list');
    for (const entry of stored.map(parseEntry).filter(hasSafeNames)) this.insert(entry);
  }

  private putLast(entry: AssetGroupCacheMetadata) {
    this.entries.delete(entry.assetGroup.id);
    this.entries.set(entry.assetGroup.id, entry);
  }
}
