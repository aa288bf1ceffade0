using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The flags for profiles.</summary>
public sealed class UserFlagRepository : ProfileItemRepository<UserFlagData>
{
    public override string TableFileName => "user_flag_data";
}
