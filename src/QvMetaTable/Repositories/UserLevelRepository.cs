using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The user levels.</summary>
public sealed class UserLevelRepository : QvDictRepository<UserLevelData, int>
{
    public override string TableFileName => "user_level_data";

    protected override int KeySelector(UserLevelData row) => row.UserLevel;

    public UserLevelData? GetCurUserLevelData(int userLevel) => Get(userLevel);

    /// <summary>How much leads from this level to the next; 0 when there is none.</summary>
    public int GetExpToNext(int userLevel) => Get(userLevel + 1) != null && Get(Math.Max(userLevel, 1)) is { } row ? row.ExpAmount : 0;
}
