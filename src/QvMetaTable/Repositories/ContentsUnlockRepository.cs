using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>When the parts of the game open.</summary>
public sealed class ContentsUnlockRepository : QvDictRepository<ContentsUnlockData, int>
{
    public override string TableFileName => "contents_unlock_data";

    protected override int KeySelector(ContentsUnlockData row) => row.Id;
}
