/** Holds a service that a higher layer provides at start-up, so that this one doesn't have to import it. */
export function providedLater<Service>() {
  let service: Service | undefined;
  return {
    provide(provided: Service | undefined): void {
      service = provided;
    },
    current: (): Service | undefined => service,
  };
}
