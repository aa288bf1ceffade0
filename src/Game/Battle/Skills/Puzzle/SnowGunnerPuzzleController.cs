using QvCore.Puzzle.Common;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Installs a gatling that shoots snow.</summary>
internal sealed class SnowGunnerPuzzleController(PuzzleSkill skill) : GunnerPuzzleController(skill)
{
    protected override QvPuzzleChunkType ChunkType => QvPuzzleChunkType.SnowGunner;

    protected override BlockTypeExt ExtType => BlockTypeExt.Special_SnowGatling;
}
