import { toast } from "@/common/feedback";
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

/** A position and its address while the user taps, types, searches and locates. What they did last wins. */
export class Placement {
  readonly place: Observable<Place>;
  private readonly addresses = new LatestRequest();
  private wishes = 0;
  private pause?: ReturnType<typeof setTimeout>;
  /** The address whose search waits for the end of the typing. */
  private typed?: string;
  /** What the user has asked for last, while it is being looked for; false when it cannot be found. */
  private finding?: Promise<boolean>;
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
    this.typed = address;
    this.pause = setTimeout(() => this.search(address), searchAfter);
  }

  /** Moves to where an address lies, and keeps it as it was written. An unknown one changes nothing. */
  search(address: string): void {
    if (!address.trim()) return;
    this.type(address);
    const place = findPlace(address).then(({ data }) => data);
    this.finding = this.moveWhenFound(place, (location) => this.change({ location }));
  }

  /** A map that opens begins at the phone. Nobody has asked for that, so nothing waits for it. */
  beginAtUser({ chooses = false } = {}): void {
    void this.moveWhenFound(locate(), (here) => chooses && this.choose(here));
  }

  /** Moves the map to the phone, and with `chooses` the target too. */
  goToUser({ chooses }: { chooses: boolean }): void {
    this.finding = this.moveWhenFound(locate(), (here) => chooses && this.choose(here));
  }

  /** Gives up the searches and the locating that have not been answered yet. */
  dropWishes(): void {
    clearTimeout(this.pause);
    this.wishes++;
    this.typed = undefined;
    this.finding = undefined;
  }

  /**
   * The place, once all that the user has asked for is found: a typed address is searched at once, without its pause.
   * When it cannot be found they are told, and nothing is given: the map still shows another place.
   */
  async located(): Promise<Place | undefined> {
    if (this.typed !== undefined) this.search(this.typed);
    const found = await this.finding;
    // Whoever goes on all the same takes the place that the map shows.
    this.dropWishes();
    if (found !== false) return this.place.get();
    toast("没有找到您要的位置，请在地图上确认");
  }

  /** Like `located`, and with the address of the place. */
  async settled(): Promise<Place | undefined> {
    if (!(await this.located())) return;
    await this.lookingUp;
    return this.place.get();
  }

  /** False when there is no such place; one that has come too late counts as found. */
  private async moveWhenFound(place: Promise<LngLat | undefined>, take: (position: LngLat) => void): Promise<boolean> {
    this.dropWishes();
    const wish = this.wishes;
    const position = await place;
    if (wish !== this.wishes) return true;
    if (!position) return false;
    take(position);
    this.moveMap(position);
    return true;
  }

  private dropLookUp() {
    this.addresses.cancel();
    this.lookingUp = undefined;
  }

  private change(part: Partial<Place>) {
    this.place.set({ ...this.place.get(), ...part });
  }
}
