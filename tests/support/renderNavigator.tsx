import { render } from "@testing-library/react";
import { Provider } from "react-redux";
import { vi } from "vitest";
import { Navigator } from "@/app/Navigator";
import { store } from "@/store";

/** Renders the app's navigator into a unit test's page. */
export function renderNavigator() {
  // That page has none.
  vi.stubGlobal(
    "ResizeObserver",
    class {
      observe() {}
      unobserve() {}
      disconnect() {}
    },
  );
  render(
    <Provider store={store}>
      <Navigator />
    </Provider>,
  );
}
