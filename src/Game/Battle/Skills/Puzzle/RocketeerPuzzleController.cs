using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Turns blocks into missiles and fires all missiles on the board.</summary>
internal sealed class RocketeerPuzzleController(PuzzleSkill skill) : FxPuzzleControllerBase(skill)
{
    protected override QvPuzzleChunkType ChunkType => QvPuzzleChunkType.Rocketeer;

    public override void Begin() => Board.MakeSpecialBlocks(
        Round(0), 0.1f, new SkillBlock(CasterColor, BlockTypeExt.Missile) { Value01 = (int)MakeSpecialBlockType.Rocketeer }, Source);

    public override bool Answer(QVMessagePacket packet)
    {
        if (packet is not QVMsgEndMakeSpecialBlocks { value: (int)MakeSpecialBlockType.Rocketeer }) return false;
        DestroyBlockExtAll(GetBoardCenter(), BlockTypeExt.Missile);
        return true;
    }
}
