using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Makes witches of purple blocks.</summary>
internal sealed class WitchPuzzleController(PuzzleSkill skill) : ChorusPuzzleController(skill)
{
    protected override QvPuzzleChunkType ChunkType => QvPuzzleChunkType.Witch;

    protected override BlockTypeExt ExtType => BlockTypeExt.Witch;

    /// <summary>The second value turns them towards the enemies.</summary>
    protected override void Install() => ChangeBlocks(BlockType.Purple, Round(0), new SkillBlock(BlockType.Purple, ExtType) { Value02 = 1 });
}
