using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The achievements.</summary>
public sealed class UserAchievementRepository : QvDictRepository<UserAchievementData, int>
{
    public override string TableFileName => "user_achievement_data";

    protected override int KeySelector(UserAchievementData row) => row.Id;
}
