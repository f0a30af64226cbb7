/** The place of a service that a feature provides, so that this layer imports no feature. */
export function providedLater<Service>() {
  let service: Service | undefined;
  return {
    provide(its: Service | undefined): void {
      service = its;
    },
    current: (): Service | undefined => service,
  };
}
