import type { InstallMode } from "@/platform/update/types";
import type { PatchProgress, RemotePackage } from "@/records";
import { observable } from "../observable";
import { tellOfInstall } from "./AppUpdate";
import { HotUpdate } from "./HotUpdate";

export interface PatchDialogState {
  step: "offer" | "downloading" | "downloaded" | "failed";
  isOpen: boolean;
  percent: number;
  patch?: RemotePackage;
}

const state = observable<PatchDialogState>({ step: "offer", isOpen: false, percent: 0 });
const change = (changes: Partial<PatchDialogState>) => state.set({ ...state.get(), ...changes });
const isDownloading = () => state.get().step === "downloading";

function showProgress({ receivedBytes, totalBytes }: PatchProgress): void {
  if (!state.get().isOpen || totalBytes <= 0) return;
  change({ percent: Math.min(100, Math.floor((100 * receivedBytes) / totalBytes)) });
}

function fail(doing: string, failure: unknown): void {
  console.log(`hotupdate ${doing} failed: `, failure);
  change({ step: "failed", isOpen: true, percent: 0 });
}

/** The way of a patch that the user is asked about, from the offer to the restart. `UpdateDialog` renders it. */
export const patchDialog = {
  state,
  isDownloading,
  show: () => change({ isOpen: true }),
  /** A running download goes on, and opens the dialog again when it ends. */
  close: () => change({ isOpen: false }),
  postpone: () => change({ isOpen: false, step: "offer" }),

  /** Shows the patch where it was left. Another patch than the last starts at its offer: it is not downloaded yet. */
  open(patch: RemotePackage): void {
    if (isDownloading()) change({ isOpen: true });
    else if (patch.downloadUrl === state.get().patch?.downloadUrl) change({ isOpen: true, patch });
    else change({ isOpen: true, patch, step: "offer" });
  },

  async download(): Promise<void> {
    if (isDownloading()) return;
    change({ step: "downloading", percent: 0 });
    await HotUpdate?.download(state.get().patch, showProgress).then(
      () => change({ step: "downloaded", isOpen: true }),
      (failure) => fail("download", failure),
    );
  },

  async install(mode: InstallMode): Promise<void> {
    const { patch, isOpen } = state.get();
    if (!patch || !isOpen) return;
    change({ isOpen: false });
    await HotUpdate?.install(patch, mode).then(tellOfInstall, (failure) => fail("install", failure));
  },
};
