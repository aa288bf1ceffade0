using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The titles for profiles.</summary>
public sealed class UserTitleRepository : QvDictRepository<UserTitleData, int>
{
    public override string TableFileName => "user_title_data";

    protected override int KeySelector(UserTitleData row) => row.Id;
}
