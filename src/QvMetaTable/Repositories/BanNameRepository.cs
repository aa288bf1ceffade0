using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The words that names must not contain.</summary>
public sealed class BanNameRepository : QvDictRepository<BanNameData, int>
{
    public override string TableFileName => "ban_name_data";

    protected override int KeySelector(BanNameData row) => row.Id;
}
