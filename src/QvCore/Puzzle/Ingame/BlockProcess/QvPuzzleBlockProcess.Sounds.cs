/*
 * Chooses a clip name from a block's cover, kind, hit points or turns and sends it through
 * PlaySound, which forwards it to the renderer with the caller's delay.
 */
using ClipName = QvCore.Puzzle.Common.QVIngameSoundSystem.ClipName;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Which clip a broken cover, a hit block or a rotting berry plays.</summary>
internal sealed partial class QvPuzzleBlockProcess
{
    /// <summary>
    /// A cover other than a chain or a web gives null here and so breaks silently.
    /// </summary>
    private void PlayCoveredBlockDestroySound(BlockCoveredType coveredType, float startDelay) => PlaySound(coveredType switch
    {
        BlockCoveredType.Chain => ClipName.BLOCK_CHAIN_BROKE,
        BlockCoveredType.SpiderWeb => ClipName.BLOCK_WEB_BROKE,
        _ => null,
    }, startDelay);

    /// <summary>The hit points and turns are those that the hit left.</summary>
    private void PlayBlockDestroySound(BlockTypeExt blockTypeExt, int hp, int turn, float startDelay) => PlaySound(blockTypeExt switch
    {
        BlockTypeExt.ColorClown => turn >= 2 ? ClipName.BLOCK_CLOWN_BROKE_0 : ClipName.BLOCK_CLOWN_CURSE_0,
        BlockTypeExt.Box => hp >= 3 ? ClipName.BLOCK_BOX_BROKE_IRON_45 : ClipName.BLOCK_BOX_BROKE_WOOD_123,
        _ => BlockKinds.Of(blockTypeExt).BreakSound,
    }, startDelay);

    /// <summary>
    /// RemoveExpired calls this with the turns left after the countdown, so a berry at 1 still
    /// sounds and one at 0 does not.
    /// </summary>
    private void PlayTurnDecreaseSound(BlockTypeExt blockTypeExt, int currTurn, float startDelay)
    {
        if (blockTypeExt == BlockTypeExt.ColorBerry && currTurn > 0) PlaySound(ClipName.BLOCK_FRUIT_ROT_TURN_DECREASE, startDelay);
    }

    /// <summary>
    /// Null stands for "no clip" and ends here, so the switches above need no check of their own.
    /// </summary>
    private void PlaySound(string? clipName, float startDelay)
    {
        if (clipName != null) _render.PlaySound(clipName, startDelay);
    }
}
