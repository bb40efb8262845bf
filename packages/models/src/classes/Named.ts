/** Fields that a constructor takes come first in a record only if a base sets them. */
export abstract class Named {
  constructor(
    public id: string,
    public name: string,
  ) {}
}
