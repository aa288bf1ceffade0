/*
 * Wraps the shop row of each ShopType once at construction, so that a type without a row still has
 * an entry.
 */
using QvMetaTable.Defines;
using QvMetaTable.Repositories;

namespace QvMetaTable.Custom;

/// <summary>The shops of every kind.</summary>
public sealed class ShopCustomRepository(ShopRepository repository)
{
    private readonly Dictionary<ShopType, ShopCustomData> _data =
        Enum.GetValues<ShopType>().ToDictionary(type => type, type => new ShopCustomData(repository.Get(type)));

    /// <summary>
    /// A value that ShopType does not define throws KeyNotFoundException.
    /// </summary>
    public ShopCustomData Get(ShopType type) => _data[type];
}
