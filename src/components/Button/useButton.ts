import { useState } from 'react';

export function useButton() {
  const [pressed, setPressed] = useState(false);
  return { pressed, setPressed };
}
