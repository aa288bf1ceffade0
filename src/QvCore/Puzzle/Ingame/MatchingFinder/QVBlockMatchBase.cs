using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>
/// The shape of one kind of match: its patterns around an anchor cell, and the special block that it makes.
/// The first complete pattern counts, and its cells are the match.
/// </summary>
internal abstract class QVBlockMatchBase
{
    private readonly ulong[] _masks;
    private readonly BlockTypeExt _specialExt;

    private protected QVBlockMatchBase(QV3MBoard board, QVBlockMatchType matchType, MatchPattern[] patterns, BlockTypeExt specialExt = BlockTypeExt.None)
    {
        Board = board;
        MatchType = matchType;
        MatchPatterns = patterns;
        _masks = MatchPattern.GetMasks(patterns);
        _specialExt = specialExt;
    }

    public QVBlockMatchType MatchType { get; }

    /// <summary>Every other shape contains one of these, so a search may look for them alone.</summary>
    public virtual bool IsMinimumCheckType => false;

    internal MatchPattern[] MatchPatterns { get; }

    private protected QV3MBoard Board { get; }

    /// <summary>Whether two special blocks merge when they are swapped.</summary>
    public virtual bool IsPossibleMergeBlock(QVCoordinate moveSrcBlock, QVCoordinate moveDstBlock) => false;

    /// <summary>Appends the merges of a special block at the target cell with its neighbours inside the bounds.</summary>
    public virtual bool FindPossibleMatchMergeList(
        QVCoordinate targetCoord, int startX, int endX, int startY, int endY, BlockTypeExt blockTypeExt, List<QVPossibleMatchInfo> possibleMatchInfoList) => false;

    /// <summary>The offsets of the match of one kind that stands around the target cell, or null. The list is the shape's own.</summary>
    public List<QVCoordinate>? FindMatchBlock(QVCoordinate target, BlockType blockType)
    {
        if (!IsMatchable(Board.GetBlock(target))) return null;

        foreach (MatchPattern pattern in MatchPatterns)
        {
            if (IsStanding(pattern, target, blockType)) return pattern.Offsets;
        }

        return null;
    }

    /// <summary>The special block that a match around the target cell makes, or null.</summary>
    public QV3MBlockMakeSpecialInfo? GetMakableSpecialBlockExtType(QVCoordinate target, BlockType blockType)
    {
        if (!IsMakingSpecialBlock(blockType)) return null;

        var info = new QV3MBlockMakeSpecialInfo();
        info.Set(blockType, GetSpecialExt(target, blockType));
        return info;
    }

    /// <summary>Whether any pattern is complete in the given surroundings. Most are not, so several are tested at once.</summary>
    internal bool IsComplete(ulong around)
    {
        // Vectors of a fixed length are compiled ahead. With those as long as the processor allows, the first battle would wait for the compiler.
        var all = Vector128.Create(around);
        foreach (var masks in MemoryMarshal.Cast<ulong, Vector128<ulong>>(_masks))
        {
            if (Vector128.EqualsAny(all & masks, masks)) return true;
        }

        return false;
    }

    internal int CountComplete(ulong around)
    {
        if (!IsComplete(around)) return 0;

        int count = 0;
        foreach (MatchPattern pattern in MatchPatterns)
        {
            if (pattern.IsIn(around)) count++;
        }

        return count;
    }

    internal void AddPossibleMatches(ulong around, BlockType blockType, QVCoordinate src, QVCoordinate target, List<QVPossibleMatchInfo> possibleMatchInfoList)
    {
        if (!IsComplete(around)) return;

        foreach (MatchPattern pattern in MatchPatterns)
        {
            if (!pattern.IsIn(around)) continue;

            QV3MBlockMakeSpecialInfo? special = IsMakingSpecialBlock(blockType) ? MoveSpecials.Get(blockType, GetSpecialExt(target, blockType)) : null;
            QVPossibleMatchInfo info = Board.CreatePossibleMatchInfo();
            info.Set(MatchType, special, 0, src, target, pattern.Offsets);
            possibleMatchInfoList.Add(info);
        }
    }

    internal bool IsMakingSpecialBlock(BlockType blockType) =>
        _specialExt != BlockTypeExt.None && !QV3MBlockUtil.IsMatchBlockButNotMakeSpecialBlockType(blockType);

    private protected virtual BlockTypeExt GetSpecialExt(QVCoordinate target, BlockType blockType) => _specialExt;

    private static bool IsMatchable(QV3MBlock? block) => block != null && block.IsPossibleMatchBlock() && block.IsMatchExtType();

    private bool IsStanding(MatchPattern pattern, QVCoordinate target, BlockType blockType)
    {
        foreach (QVCoordinate offset in CollectionsMarshal.AsSpan(pattern.Offsets))
        {
            QV3MBlock? block = Board.GetBlock(target + offset);
            if (block == null || block.GetBlockType() != blockType || !IsMatchable(block)) return false;
        }

        return true;
    }
}
