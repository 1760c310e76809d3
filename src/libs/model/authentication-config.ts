/** Which install channels ask the player for a real name; the server may set it otherwise. */
export const AuthenticationConfig = {
  channel: [] as string[],
  /** 1: the channels of the list; 0: all but those. */
  type: 1,
};

export function needsAuthentication(channel: string): boolean {
  const listed = AuthenticationConfig.channel.includes(channel);
  return (AuthenticationConfig.type === 1 && listed) || (AuthenticationConfig.type === 0 && !listed);
}
