/*
 * Bursts the listed blocks through the base class, then plays one sound and draws a match effect
 * at each block's cell.
 */
using Game.Board.Events;
using Game.Board.Sounds;
using Game.Board.States;

namespace Game.Board.Processors.Destruction;

/// <summary>Matched blocks swell and burst, to a sound that climbs with the combo.</summary>
internal sealed class QvPuzzleRenderProcessorMatchedBlockDestroyList : DestroyProcessor<QvPuzzleRenderProcessorDataMatchedBlockDestroyList>
{
    private const int HighestCombo = 6;

    /// <summary>
    /// Relies on consecutive enum members: combo 3 gives Block_Combo01 + 2, and 9 is capped at 6,
    /// giving + 5.
    /// </summary>
    public static QfIngameSoundType ComboSound(int combo) =>
        combo < 1 ? QfIngameSoundType.Block_Destroy : QfIngameSoundType.Block_Combo01 + (Math.Min(combo, HighestCombo) - 1);

    protected override void Do_StartDirect()
    {
        StartDestroyBlockDirect(BurstKind.Match);
        Services.Sounds.PlaySound(ComboSound(Services.InfoData.MatchComboCount));
        foreach (BlockSnapshot block in Data.Blocks) Effects.CreateBlockMatchEffect(WorldPosition(block.Coord));
    }
}
