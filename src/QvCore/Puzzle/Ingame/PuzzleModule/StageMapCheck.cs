/*
 * Judges the settings of a board before `SettingIngame` stores them or resets anything, so a
 * refused map leaves the running game as it was. The checks go from the outside in, from the map
 * to its size, its lists and their entries, and each relies on those before it. The first fault
 * comes back as text for the error report, and null lets the building begin.
 */
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.MatchingFinder;

namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <summary>Tells whether a board can be built from its settings, before anything of the old board is touched.</summary>
internal static class StageMapCheck
{
    /// <summary>The first fault, or null.</summary>
    public static string? FindFault(QvPuzzleSettingData? settings)
    {
        QVIngameSettingStageMapInfo? map = settings?.StageMapInfo;
        if (map == null) return "There is no stage map.";
        // The sides are tested before they are multiplied, so a huge pair is turned away before
        // its product could wrap round to a small number.
        if (map.BorderSizeX is < 1 or > MatchGrid.MaxColumns || map.BorderSizeY is < 1 or > QV3MBlockDefines.MaxBlockCount
            || map.BorderSizeX * map.BorderSizeY > QV3MBlockDefines.MaxBlockCount)
        {
            return FormattableString.Invariant($"A board of {map.BorderSizeX} x {map.BorderSizeY} cells is not possible.");
        }

        // A map that was read from a file may lack a part, whatever its type promises.
        if (settings!.LimitCountInfo == null || map.BlockInfoList == null || map.GenInfoList == null || map.SupplyInfoList == null
            || map.SupplyGenQueueList == null || map.RepeatBlockList == null)
        {
            return "A list of the stage map is missing.";
        }

        // The position is not judged here, because `PlaceBlock` skips an entry for which the board
        // has no block.
        foreach (QVIngameSettingBlockInfo block in map.BlockInfoList)
        {
            if (!IsKnown(block.BlockType, block.BlockTypeExt) || block.BlockCoveredType is < BlockCoveredType.None or >= BlockCoveredType.MaxCount)
            {
                return FormattableString.Invariant($"The block at column {block.X}, row {block.Y} is of no known kind.");
            }
        }

        return FindFault(map.GenInfoList) ?? FindFault(map.SupplyGenQueueList) ?? FindFault(map.RepeatBlockList);
    }

    private static string? FindFault(List<QVIngameSettingGenInfo> entries)
    {
        foreach (QVIngameSettingGenInfo entry in entries)
        {
            if (!IsKnown(entry.BlockType, entry.BlockTypeExt)) return "A block to generate is of no known kind.";
            // NaN is not below 0, so only the test for a finite number stops it. A rate of 0
            // passes.
            if (!float.IsFinite(entry.Rate) || entry.Rate < 0) return FormattableString.Invariant($"The rate {entry.Rate} of a block to generate is not possible.");
        }

        return null;
    }

    /// <summary>
    /// An enum can hold any number, so both ends are tested. `None` passes and `MaxCount` does not.
    /// </summary>
    private static bool IsKnown(BlockType type, BlockTypeExt ext) =>
        type is >= BlockType.None and < BlockType.MaxCount && ext is >= BlockTypeExt.None and < BlockTypeExt.MaxCount;
}
