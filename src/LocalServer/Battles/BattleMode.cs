using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;

namespace LocalServer.Battles;

/// <summary>What tells one mode's battles from another's, beside its row of game_mode_data.</summary>
/// <param name="DeckCode">The result code for a deck that is not the player's.</param>
/// <param name="EntryCode">The result code for an entry that the player cannot pay.</param>
internal sealed record BattleMode(GameMode Mode, TransactionReason EntryReason, TransactionReason ContinueReason, int DeckCode, int EntryCode)
{
    public Battle Of(Player player) => new(player, this);
}
