using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The titles for profiles.</summary>
public sealed class UserTitleRepository : ProfileItemRepository<UserTitleData>
{
    public override string TableFileName => "user_title_data";
}
