using Game.Board.Blocks;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>A block as it was at an event. It is a copy: the rules use their own snapshots again as soon as they have reported.</summary>
internal readonly record struct BlockSnapshot(uint ID, QVCoordinate Coord, BlockLook Look)
{
    /// <summary>When an effect that strikes many blocks reaches this one, in seconds from its start.</summary>
    public float DirectingTime { get; private init; }

    /// <summary>Whether this block turns into <see cref="SpecialToMake"/>. The other blocks of its match fly into it.</summary>
    public bool IsWillMakeSpecialBlock { get; private init; }

    public QV3MBlockMakeSpecialInfo? SpecialToMake { get; private init; }

    public static BlockSnapshot Of(QV3MBlock block) => new(block.GetID(), block.GetCoord(), BlockLook.Of(block));

    public static BlockSnapshot Of(QV3MBlockExtInfo info) => new(info.ID, info.Coord, BlockLook.Of(info))
    {
        DirectingTime = info.DirectingTime,
        IsWillMakeSpecialBlock = info.IsWillMakeSpecialBlock,
        SpecialToMake = info.WillMakeMatchSpecialBlock,
    };
}
