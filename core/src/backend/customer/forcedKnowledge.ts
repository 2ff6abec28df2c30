/** What the back end knows of the customer's experience: a knowledge level for each product-knowledge key. */
export type ForcedKnowledge = Partial<Record<string, 'DoesNotKnow' | 'Knows' | 'HasInvested'>>;
