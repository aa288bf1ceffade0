using QvMetaTable.Defines;

namespace LocalServer.Battles;

/// <summary>A player's last deck and last battle in every mode.</summary>
internal sealed class BattleState
{
    public Dictionary<GameMode, Lineup> Decks { get; set; } = [];

    public Dictionary<GameMode, BattleTicket> Tickets { get; set; } = [];
}
