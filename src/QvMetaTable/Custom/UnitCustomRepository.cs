using System.Collections.Concurrent;
using QvMetaTable.Repositories.Client;

namespace QvMetaTable.Custom;

/// <summary>The heroes with their skills. Each is put together when it is first asked for.</summary>
public sealed class UnitCustomRepository(MetaTableService service, SkillLookups skills, UnitSpineViewRepository figures)
{
    private readonly ConcurrentDictionary<int, UnitCustomData> _cachedDatas = new();

    /// <summary>A hero. That it is missing is an error of the tables.</summary>
    public UnitCustomData Get(int id) =>
        _cachedDatas.GetOrAdd(id, unitId => new UnitCustomData(service.UnitRepository.GetOrThrow(unitId), service, skills, figures));
}
