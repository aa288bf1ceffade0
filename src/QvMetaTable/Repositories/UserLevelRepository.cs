using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The user levels.</summary>
public sealed class UserLevelRepository : QvDictRepository<UserLevelData, int>
{
    public override string TableFileName => "user_level_data";

    protected override int KeySelector(UserLevelData row) => row.UserLevel;

    public UserLevelData? GetCurUserLevelData(int userLevel) => Get(userLevel);
}
