using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The flags for profiles.</summary>
public sealed class UserFlagRepository : QvDictRepository<UserFlagData, int>
{
    public override string TableFileName => "user_flag_data";

    protected override int KeySelector(UserFlagData row) => row.Id;
}
