using Game.Services;
using QvApiModels.Inventory;

namespace Game.Data;

/// <summary>What the player has of one currency.</summary>
public sealed class InventoryCurrency
{
    /// <summary>One that has just come.</summary>
    public InventoryCurrency() => CreatedAt = UpdatedAt = Util.GetCurrentDateTime();

    public InventoryCurrency(CurrencyResponse.InventoryCurrency source) =>
        (Id, CurrencyId, Count, CreatedAt, UpdatedAt) = (source.Id, source.CurrencyId, source.Count, source.CreatedAt, source.UpdatedAt);

    public long Id { get; init; }

    public int CurrencyId { get; init; }

    public long Count { get; internal set; }

    public DateTime CreatedAt { get; init; }

    public DateTime UpdatedAt { get; init; }
}
