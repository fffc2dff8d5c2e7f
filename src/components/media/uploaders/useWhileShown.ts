import { useEffect, useState } from "react";

/** Makes one model for the life of a component, and tells it when the component has gone. */
export function useWhileShown<Model extends { shown: boolean }>(make: () => Model): Model {
  const [model] = useState(make);
  useEffect(() => {
    model.shown = true;
    return () => {
      model.shown = false;
    };
  }, [model]);
  return model;
}
