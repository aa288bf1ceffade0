using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Turns the blocks of a row and a column into arrows, which then fly one after the other.</summary>
internal sealed class ArcherPuzzleController(PuzzleSkill skill) : FxPuzzleControllerBase(skill)
{
    private QVCoordinate _targetCoordinate;

    protected override QvPuzzleChunkType ChunkType => QvPuzzleChunkType.Archer;

    public override void Begin()
    {
        var blocks = Board.Board.GetBlockExtTypeList(BlockTypeExt.Normal);
        if (blocks.Count == 0)
        {
            Board.MatchBlocks();
            return;
        }

        _targetCoordinate = blocks[Skill.StageManager.Dice.Next(blocks.Count)].GetCoord();
        Board.ChangeBlocksStripeStripe(_targetCoordinate, 0.06f, new SkillBlock(CasterColor, BlockTypeExt.DevilArrow) { Value02 = Round(0, 100) }, Source);
    }

    public override bool Answer(QVMessagePacket packet)
    {
        switch (packet)
        {
            case QVMsgUserInputSuccessSkill { ChangedBlockInfo.Count: > 0 } done when done.EntityID == Skill.EntityId:
                DestroyBlockExtAll(_targetCoordinate, BlockTypeExt.DevilArrow);
                return true;
            case QVMsgBlockDestroyInfoList message:
                Skill.StageManager.ProcessBlockDestroyAttackProcess(
                [
                    .. message.BlockDestroyInfos.Where(static info => info.BlockExtType == BlockTypeExt.DevilArrow)
                        .Select(static info => new QFBlockDestroyProcess(BlockCategory.DevilArrow, info)),
                ]);
                return false;
            default:
                return false;
        }
    }
}
