import { addressAt, findPlace, locate } from "@/common/geo/places";
import { LatestRequest } from "@/common/loading/LatestRequest";
import { type Observable, observable } from "@/common/observable";
import type { LngLat } from "@/records";

export interface Place {
  /** Missing until a place is known or chosen. */
  location?: LngLat;
  address: string | null;
}

export interface PlacementOptions {
  /** A position whose address cannot be looked up leaves the text as it is, where it would empty it. */
  keepsAddress?: boolean;
  /** The address of the starting position could not be looked up; the given one stays. */
  onStartError?: (text: string) => void;
}

/** A position and its address while the user taps, types, searches and locates. What he did last wins. */
export class Placement {
  readonly place: Observable<Place>;
  private readonly addresses = new LatestRequest();
  private wishes = 0;
  private pause?: ReturnType<typeof setTimeout>;
  private searching?: Promise<void>;
  private lookingUp?: Promise<void>;

  constructor(
    start: Place,
    private readonly moveMap: (position: LngLat) => unknown,
    private readonly options: PlacementOptions = {},
  ) {
    this.place = observable(start);
  }

  /** Asks for the address of the starting position. */
  start(): void {
    const { location } = this.place.get();
    if (!location) return;
    void this.addresses.send(addressAt(location), ({ data, error }) => {
      if (data) this.change({ address: data });
      if (error) this.options.onStartError?.(error);
    });
  }

  stop(): void {
    this.dropWishes();
    this.dropLookUp();
  }

  /** Takes a position at once; its address follows. */
  choose(location: LngLat): void {
    this.dropWishes();
    this.change({ location });
    this.lookingUp = this.addresses.send(addressAt(location), ({ data }) => {
      if (data || !this.options.keepsAddress) this.change({ address: data ?? null });
    });
  }

  /** Takes a typed address, which no answer on its way will overwrite. With `searchAfter` a pause starts its search. */
  type(address: string, searchAfter?: number): void {
    this.dropLookUp();
    this.change({ address });
    if (searchAfter === undefined) return;
    this.dropWishes();
    this.pause = setTimeout(() => this.search(address), searchAfter);
  }

  /** Moves to where an address lies, and keeps it as it was written. An unknown one changes nothing. */
  search(address: string): void {
    if (!address.trim()) return;
    this.type(address);
    const finding = findPlace(address).then(({ data }) => data);
    this.searching = this.moveWhenFound(finding, (location) => this.change({ location }));
  }

  /** Moves the map to the phone, and with `chooses` the target too. */
  goToUser({ chooses }: { chooses: boolean }): Promise<void> {
    return this.moveWhenFound(locate(), (here) => chooses && this.choose(here));
  }

  /** Gives up the searches and the locating that have not been answered yet. */
  dropWishes(): void {
    clearTimeout(this.pause);
    this.wishes++;
    this.searching = undefined;
  }

  /** The place, once a running search and the address of the last choice have come. */
  async settled(): Promise<Place> {
    await this.searching;
    await this.lookingUp;
    return this.place.get();
  }

  private async moveWhenFound(finding: Promise<LngLat | undefined>, take: (position: LngLat) => void) {
    this.dropWishes();
    const wish = this.wishes;
    const position = await finding;
    if (!position || wish !== this.wishes) return;
    take(position);
    this.moveMap(position);
  }

  private dropLookUp() {
    this.addresses.cancel();
    this.lookingUp = undefined;
  }

  private change(part: Partial<Place>) {
    this.place.set({ ...this.place.get(), ...part });
  }
}
