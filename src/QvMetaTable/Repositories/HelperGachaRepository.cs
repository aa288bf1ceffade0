using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What helper draws can bring.</summary>
public sealed class HelperGachaRepository : QvDictRepository<HelperGachaData, int>
{
    public override string TableFileName => "helper_gacha_data";

    protected override int KeySelector(HelperGachaData row) => row.Id;
}
