import { useMemo } from "react";
import type { Load } from "@/common";
import { type Course, chartOf } from "./course";
import { LoadedChart } from "./LoadedChart";
import { namesOf } from "./names";

const HEIGHT = 265;

export function CourseChart({ load, course, gaps }: { load: Load; course: Course | undefined; gaps?: boolean }) {
  const name = course ? namesOf(course.type).name : "";
  const spec = useMemo(() => course && chartOf(course, name, gaps), [course, name, gaps]);
  return <LoadedChart load={load} spec={spec} height={HEIGHT} />;
}
