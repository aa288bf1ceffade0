using Game.Battle.Effects;
using Game.Data;
using Game.MetaTable;
using Game.Services;
using Game.Settings;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <summary>What a battle gets from the program around it. One without a picture has a puzzle and a show that draw nothing.</summary>
public sealed record BattleSetting(MetaTableManager Tables, EventManager EventManager, QVPuzzleSystem Puzzle, BattleShow Show)
{
    /// <summary>A value of one of the player's heroes, by the hero's id.</summary>
    public required Func<long, StatType, long> GetUnitStat { get; init; }

    /// <summary>Who comes along, if the mode lets anybody.</summary>
    public HelperDataManager.Helper? Helper { get; init; }

    /// <summary>How far the battle plays by itself when it begins.</summary>
    public AutoPlayMode AutoPlay { get; init; }

    public Random Dice { get; init; } = new();

    /// <summary>The clock by which real time runs out. It goes on while the computer sleeps.</summary>
    public Func<DateTime> Now { get; init; } = static () => DateTime.UtcNow;

    /// <summary>Builds the same boards again. 0 asks for new ones.</summary>
    public uint Seed { get; init; }

    /// <summary>Whether no server hears of the battle.</summary>
    public bool IsOffline { get; init; }
}
