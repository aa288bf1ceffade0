using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The words that players' texts must not contain.</summary>
public sealed class BanWordRepository : QvDictRepository<BanWordData, int>
{
    public override string TableFileName => "ban_word_data";

    protected override int KeySelector(BanWordData row) => row.Id;
}
