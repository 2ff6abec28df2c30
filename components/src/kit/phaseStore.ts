import { makeAutoObservable } from 'mobx';

/** Where a question stands in the order that is being asked. */
export interface QuestionOrder {
  /** Counted from 1; 0 for a route outside the order. */
  questionPhase: (route: string) => number;
  questionPhaseCount: () => number;
}

class PhaseStoreInternal {
  /** The position of the question last shown, from 1; 0 hides the line. */
  phase = 0;
  phaseCount = 0;

  private order?: QuestionOrder;

  constructor() {
    makeAutoObservable<this, 'order'>(this, { order: false });
  }

  /** The questionnaire's order knows the stores, which the kit must not; start-up hands it over. */
  connect(order: QuestionOrder) {
    this.order = order;
  }

  show(phase: number, phaseCount: number) {
    this.phaseCount = phaseCount;
    this.phase = phase;
  }

  showQuestion(route: string) {
    if (this.order) this.show(this.order.questionPhase(route), this.order.questionPhaseCount());
  }
}

/** How far the questions have come. It is never reset: the last question stays until another one shows. */
export const PhaseStore = new PhaseStoreInternal();
