import { useMutation } from "@tanstack/react-query";

type CardMutation<Card, Answer> = {
  mutationFn: (card: Card) => Promise<Answer>;
  onSuccess?: (answer: Answer, card: Card) => unknown;
  onError?: (failure: Error) => void;
};

/** A mutation keeps what it was given, and a failure its request: neither may outlive the sending of a card. */
export function useCardMutation<Card, Answer>(options: CardMutation<Card, Answer>) {
  const { mutateAsync, reset, isPending } = useMutation({ ...options, gcTime: 0 });
  return { isPending, mutateAsync: (card: Card) => mutateAsync(card).finally(reset) };
}
