/** Lets one code at a time through: a camera reports the same one many times a second. */
export class ScanGate {
  private isOpen = true;
  private timer?: ReturnType<typeof setTimeout>;

  /** Whether a read may pass. The gate shuts behind it. */
  pass(): boolean {
    const wasOpen = this.isOpen;
    this.isOpen = false;
    return wasOpen;
  }

  /** Opens again after so many milliseconds, in place of an opening that is still pending. */
  rearm(after = 0): void {
    this.cancel();
    if (after > 0) this.timer = setTimeout(() => this.rearm(), after);
    else this.isOpen = true;
  }

  cancel(): void {
    clearTimeout(this.timer);
  }
}
