using System.Collections.Concurrent;
using QvMetaTable.Repositories;

namespace QvMetaTable.Custom;

/// <summary>The monsters with their skills. Each is put together when it is first asked for.</summary>
public sealed class MonsterCustomRepository(MonsterRepository repository, SkillLookups skills)
{
    private readonly ConcurrentDictionary<int, MonsterCustomData> _cachedDatas = new();

    /// <summary>A monster. That it is missing, or has no normal skill, is an error of the tables.</summary>
    public MonsterCustomData Get(int id) => _cachedDatas.GetOrAdd(id, monsterId => new MonsterCustomData(repository.GetOrThrow(monsterId), skills));
}
