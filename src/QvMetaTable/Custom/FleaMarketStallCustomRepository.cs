using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>The stalls that can be bought in the player's country.</summary>
public sealed class FleaMarketStallCustomRepository(FleaMarketStallRepository repository, int countryCode)
{
    private readonly List<FleaMarketStallData> _stalls = repository.GetValues().OpenIn(countryCode);

    public IReadOnlyList<FleaMarketStallData> GetAll() => _stalls;

    public int GetCount() => _stalls.Count;
}
