/** The shop's account at the waiting room, and the event that people wait for. */
export interface WaitingRoomEvent {
  clientId: string;
  eventOrAlias: string;
  layoutName: string;
  language: string;
}

export interface WaitingRoomListeners {
  /** Called when the shopper sees the queue. */
  onOpen(): void;
  /** The shopper does not want to wait. */
  onExit(): void;
}

export interface EnqueueResult {
  /** "Passed", "Disabled", "Unavailable", or a word that is not known yet. */
  State: string;
  /** Proves that it was the shopper's turn. */
  QueueITToken?: string;
}
