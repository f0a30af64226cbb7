/** Holds a service that a higher layer provides at start-up, so that this one doesn't have to import it. */
export function providedLater<Service>() {
  let service: Service | undefined;
  return {
    provide(its: Service | undefined): void {
      service = its;
    },
    current: (): Service | undefined => service,
  };
}
