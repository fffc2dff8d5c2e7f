import type { RelatedUserRecord } from "@/records";
import { get, post, put } from "../endpoint";

/** The few requests that go to the back-office base. */
export const backOfficePaths = {
  searchForUser: get<RelatedUserRecord[]>("/user/back/user/filter/"),
  createRelationshipOfUserAndDevice: post("/device/relationship/user"),
  alterRelationshipOfUserAndDevice: put("/device/relationship/user/change"),
};

/** Web pages on the back-office host that are shown or shared, never requested. */
export const sharePages = {
  share720URL: "/traceV3/#/share720",
  shareFarmURL: "/farmShare/#/shareFarm",
  shareNormalDevice: "/traceV3/#/shareHome",
  shareVideoURL: "/farmShare/#/shareVideo",
  annualReportURL: "/year/#/",
};
