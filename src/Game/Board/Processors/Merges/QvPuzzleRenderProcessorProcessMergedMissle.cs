/*
 * Plays the merge clip, then leaves sphere, bolts and waiting to LightningProcessor; without the
 * base call, no sphere would appear.
 */
using Game.Board.Processors.Destruction;
using QvCore.Puzzle.Common;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;

namespace Game.Board.Processors.Merges;

/// <summary>The lightning that turns blocks into missiles.</summary>
internal sealed class QvPuzzleRenderProcessorProcessMergedMissle() : LightningProcessor(BlockTypeExt.Missile)
{
    protected override void Do_StartDirect()
    {
        PlayClip(ClipName.SPECIAL_MERGE_MISSILE);
        base.Do_StartDirect();
    }
}
