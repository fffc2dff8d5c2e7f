import { refuse } from "../reply";
import { seedBarns } from "./barns";
import { seedBoards } from "./boards";
import { seedChannels } from "./channels";
import { seedComments } from "./comments";
import { seedControlGroups } from "./controlGroups";
import { seedControllers } from "./controllers";
import { seedCrops } from "./crops";
import { type Device, seedDevices } from "./devices";
import { seedFarms } from "./farms";
import { seedGrowthReports } from "./growthReports";
import { seedLands } from "./lands";
import { seedLetters } from "./letters";
import { seedLinkageLog, seedLinkages } from "./linkages";
import { tableOf } from "./lists";
import { seedDanmu, seedRecordings, seedRoomGuests } from "./live";
import { seedMessages } from "./messages";
import { seedPolicies, seedPolicySubscriptions } from "./policies";
import { seedProductions } from "./productions";
import { seedFunctions } from "./sensors";
import { Setting } from "./setting";
import { seedTasks } from "./tasks";
import { seedUsers, type User } from "./users";
import { seedDeviceWarnings, seedLandWarnings } from "./warnings/logs";
import { type ComparativeRule, seedDeviceRules, seedLandRules } from "./warnings/rules";
import { seedWarnTemplates } from "./warnings/templates";

/** Something that belongs to one user and that others may be authorised on: a farm or a device. */
interface Owned {
  owner_id: string | null;
  authorised: string[];
}

/** Everything the service knows. Tables are seeded from top to bottom; a seed's parameter names those it reads. */
export class World extends Setting {
  readonly users = seedUsers(this);
  readonly farms = this.changed(seedFarms(this));
  readonly lands = this.changed(seedLands(this));
  readonly crops = seedCrops(this);
  readonly devices = this.changed(seedDevices(this));
  readonly functions = seedFunctions(this);
  readonly comments = seedComments(this);
  readonly controllers = seedControllers(this);
  readonly controlGroups = seedControlGroups(this);
  readonly linkages = seedLinkages();
  readonly linkageLog = seedLinkageLog(this);
  readonly warnTemplates = seedWarnTemplates();
  readonly deviceRules = seedDeviceRules(this);
  readonly comparativeRules = new Map<string, ComparativeRule>();
  readonly landRules = seedLandRules(this);
  readonly deviceWarnings = seedDeviceWarnings(this);
  readonly landWarnings = [...this.changed(tableOf(seedLandWarnings(this), ({ id }) => id)).values()];
  readonly barns = seedBarns(this);
  readonly growthReports = seedGrowthReports(this);
  readonly productions = seedProductions(this);
  readonly boards = this.changed(seedBoards(this));
  readonly policies = seedPolicies(this);
  readonly policySubscriptions = seedPolicySubscriptions();
  /** Numbers whose holders have proved them by a code and may now give them up. */
  readonly provedPhones = new Set<string | null>();
  readonly tasks = seedTasks(this);
  readonly messages = seedMessages(this);
  readonly letters = seedLetters(this);
  readonly channels = seedChannels(this);
  readonly recordings = seedRecordings(this);
  readonly danmu = seedDanmu(this);
  readonly roomGuests = seedRoomGuests();

  user(id: string | null | undefined) {
    return this.users.get(id ?? "") ?? refuse(404, "用户不存在");
  }

  farm(id: string | null | undefined) {
    return this.farms.get(id ?? "") ?? refuse(404, "农场不存在");
  }

  land(id: string | null | undefined) {
    return this.lands.get(id ?? "") ?? refuse(404, "地块不存在");
  }

  device(id: string | null | undefined) {
    return this.devices.get(id ?? "") ?? refuse(404, "设备不存在");
  }

  /** The viewer's `owner`: 0 none or followed, 1 own, 2 authorised. */
  relation({ user_id }: User, { owner_id, authorised }: Owned): 0 | 1 | 2 {
    if (owner_id === user_id) return 1;
    return authorised.includes(user_id) ? 2 : 0;
  }

  /** Whether a user owns a farm or is on its staff. */
  mayManage(user: User, farmId: string | null | undefined) {
    const farm = this.farms.get(farmId ?? "");
    return farm !== undefined && this.relation(user, farm) !== 0;
  }

  /** Whether a user may see what a device collects: it is public, nobody's yet, theirs, or on a farm they manage. */
  mayRead(user: User, device: Device) {
    if (device.open_status === 1 || device.owner_id === null) return true;
    return this.relation(user, device) !== 0 || this.mayManage(user, device.farm_id);
  }

  /** The farms a user owns or is authorised on. */
  farmsOf(user: User) {
    return [...this.farms.values()].filter((farm) => this.relation(user, farm) !== 0);
  }

  landsOf(farmId: string) {
    return [...this.lands.values()].filter((land) => land.farm_id === farmId);
  }

  devicesWhere(test: (device: Device) => boolean) {
    return [...this.devices.values()].filter(test);
  }
}
