using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>How the entries of players' logs read.</summary>
public sealed class UserLogRepository : QvDictRepository<UserLogData, int>
{
    public override string TableFileName => "user_log_data";

    protected override int KeySelector(UserLogData row) => row.Id;
}
