using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Makes yellow soldiers of purple blocks. They strike harder when they are matched, too.</summary>
internal sealed class MarshalPuzzleController(PuzzleSkill skill) : ChorusPuzzleController(skill)
{
    protected override QvPuzzleChunkType ChunkType => QvPuzzleChunkType.Marshal;

    protected override BlockTypeExt ExtType => BlockTypeExt.Soldier;

    protected override void Install() =>
        ChangeBlocks(BlockType.Purple, Round(0), new SkillBlock(BlockType.Yellow, ExtType) { Value02 = Round(2, 100) });
}
