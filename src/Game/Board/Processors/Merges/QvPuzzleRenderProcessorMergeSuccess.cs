using Game.Board.Blocks;
using Game.Board.Events;

namespace Game.Board.Processors.Merges;

/// <summary>One special block slides onto another; then both give way to the picture of their merge.</summary>
internal sealed class QvPuzzleRenderProcessorMergeSuccess : ProcessorOf<QvPuzzleRenderProcessorDataMergeSuccess>
{
    /// <summary>The two draw apart before they crash.</summary>
    private const float RoomInCells = 0.7f;

    protected override void Do_StartDirect()
    {
        WaitEndTime = Tuning.m_SpecialBlockMergeSwapTime;
        if (Blocks.GetRenderBlock(Data.SrcTargetInfo.ID) is { } source) DirectSwapSuccess(source, Data.DestTargetInfo.Coord, 0, WaitEndTime, isForward: true);
    }

    protected override void Do_Update()
    {
        base.Do_Update();
        if (!IsEndDirect) return;

        Blocks.UnVisibleRenderBlock(Data.DestTargetInfo.ID);
        Blocks.UnVisibleRenderBlock(Data.SrcTargetInfo.ID);
        ShowMergeEffect(Data.SrcTargetInfo, Data.DestTargetInfo);
    }

    /// <summary>The picture's first sprite is the left or upper block; the one that the player moved lies on top.</summary>
    private void ShowMergeEffect(in BlockSnapshot source, in BlockSnapshot target)
    {
        bool isHorizontal = source.Coord.x != target.Coord.x;
        bool isSourceFirst = isHorizontal ? source.Coord.x < target.Coord.x : source.Coord.y < target.Coord.y;
        (BlockLook first, BlockLook second) = isSourceFirst ? (source.Look, target.Look) : (target.Look, source.Look);
        var offset = Data.IsUseCenterPos ? (WorldPosition(source.Coord) - WorldPosition(target.Coord)) / 2 : default;
        Effects.CreateBlockMergeCompleteEffect(
            PositionWithRoom(target.Coord, RoomInCells, isHorizontal) + offset, WorldPosition(target.Coord) + offset,
            isHorizontal, isSourceFirst, first.BlockType, first.BlockTypeExt, second.BlockType, second.BlockTypeExt);
    }
}
