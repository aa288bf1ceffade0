using QvMetaTable.Defines;

namespace LocalServer.Store;

/// <summary>The stands of the shops that a player has visited.</summary>
internal sealed class StandState
{
    public Dictionary<ShopType, Stand> Stands { get; set; } = [];
}
