import { Component, type ReactNode } from 'react';

import { convertErrorToLoggerEvent, logger } from '@/services/logger';

import { BrokenCard } from './BrokenCard';

interface CardBoundaryProps {
  /** The data of the card. After an error, the card is rendered again when this is another object. */
  cardData: object;
  cardWidth?: number;
  onRefresh: () => void;
  children: ReactNode;
}

interface CardBoundaryState {
  cardData?: object;
  isBroken: boolean;
}

/**
 * If a card throws while it is rendered, an error card replaces it, and the rest of the screen still works. This is a class
 * because only classes can catch the errors of their children.
 */
export class CardBoundary extends Component<CardBoundaryProps, CardBoundaryState> {
  override state: CardBoundaryState = { isBroken: false };

  static getDerivedStateFromProps({ cardData }: CardBoundaryProps, state: CardBoundaryState) {
    return cardData === state.cardData ? null : { cardData, isBroken: false };
  }

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(error: Error) {
    logger.log(convertErrorToLoggerEvent('CardBoundary', error));
  }

  override render() {
    const { children, cardWidth, onRefresh } = this.props;
    if (!this.state.isBroken) return children;
    return <BrokenCard cardWidth={cardWidth} onRefresh={onRefresh} />;
  }
}
