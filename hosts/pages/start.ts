/**
 * How a host page starts the game: when its network's script is there, or without it if that takes too long. The guide
 * for hosts shows the same lines.
 */

/** s; without its network a game can be played, but nobody can pay or write to friends. */
const patience = 10;

/** `network`: the attributes of the network's script. */
export const startLines = (game: string, network: string): string => `\
<script>
  function startGame() {
    startGame = () => {};
    const script = document.createElement('script');
    script.type = 'module';
    script.src = '${game}';
    document.head.append(script);
  }
  setTimeout(() => startGame(), ${patience * 1000});
</script>
<script async ${network} onload="startGame()" onerror="startGame()"></script>`;
