import { Component, type ReactNode } from 'react';

import { convertErrorToLoggerEvent, logger } from '@/services/logger';

import { BrokenCard } from './BrokenCard';

interface CardBoundaryProps {
  /** What the card draws. Another record gets another try. */
  cardData: object;
  cardWidth?: number;
  onRefresh: () => void;
  children: ReactNode;
}

interface CardBoundaryState {
  cardData?: object;
  isBroken: boolean;
}

/** What a card cannot draw costs that card, not the screen. Only a class can catch what its children throw. */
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
