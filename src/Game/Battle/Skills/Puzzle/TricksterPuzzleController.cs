using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Turns blocks of any colour into strong ones of the hero's, and destroys all blocks that have it.</summary>
internal sealed class TricksterPuzzleController(PuzzleSkill skill) : FxPuzzleControllerBase(skill)
{
    protected override QvPuzzleChunkType ChunkType => QvPuzzleChunkType.Trickster;

    public override void Begin() =>
        ChangeBlocks(BlockType.None, Round(1), new SkillBlock(CasterColor, BlockTypeExt.Reinforced) { Value02 = Round(0, 100) });

    public override bool Answer(QVMessagePacket packet)
    {
        if (packet is not QVMsgUserInputSuccessSkill done || done.EntityID != Skill.EntityId) return false;
        Board.Process_DestroySameColorBlock(CasterColor);
        return true;
    }
}
