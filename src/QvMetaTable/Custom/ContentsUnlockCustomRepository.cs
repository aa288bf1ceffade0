using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>What opens each part of the game.</summary>
public sealed class ContentsUnlockCustomRepository(ContentsUnlockRepository repository)
{
    private readonly Dictionary<ContentsType, ContentsUnlockData> _contents = repository.By(row => row.ContentsType);

    public ContentsUnlockData? Get(ContentsType contentsType) => _contents.GetValueOrDefault(contentsType);
}
