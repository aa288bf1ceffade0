/*
 * Changes a single block for a skill, choosing one of three block process calls by the position
 * type in the arguments, and hands the result to the base class as a list.
 */
namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Puts one gimmick or special block on the board.</summary>
internal sealed class QvPuzzleProcessorCreateGimickBlockBySkill(QvPuzzleProcessorParts parts)
    : QvPuzzleBlockChangeProcessor<QvPuzzleProcessorArgsCreateGimickBlockBySkill>(
        QvPuzzleProcessorType.CreateGimickBlockBySkill, parts, leavesMove: true)
{
    /// <summary>Lets the rules choose an ordinary block.</summary>
    private const uint AnyBlock = 0;

    private protected override long CreatedEntityId => Args.Source.CreatedEntityId;

    private protected override List<QV3MBlock> ChangeBlocks()
    {
        // Only AtPosition reads Args.Target. Random passes id 0 in place of a block id, and any
        // other position type changes nothing.
        QV3MBlock? changed = Args.PositionType switch
        {
            CreateGimickPositionType.AtPosition => BlockProcess.ChangeBlockAt(Args.Target, Args.Block, Args.Source),
            CreateGimickPositionType.AtBottom => BlockProcess.ChangeBlockAtBottom(Args.Block, Args.Source),
            CreateGimickPositionType.Random => BlockProcess.ChangeBlock(AnyBlock, Args.Block, Args.Source),
            _ => null,
        };
        // A null result becomes an empty list, so the list never holds a null block.
        return changed == null ? [] : [changed];
    }
}
