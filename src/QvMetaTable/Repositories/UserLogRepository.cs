using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>How the entries of players' logs read.</summary>
public sealed class UserLogRepository : QvDictRepository<UserLogData, int>
{
    private Dictionary<UserLogType, UserLogData> _dataByType = [];

    public override string TableFileName => "user_log_data";

    protected override int KeySelector(UserLogData row) => row.Id;

    public List<UserLogData> GetDatas() => [.. GetValues()];

    /// <summary>The texts for a kind of entry.</summary>
    public UserLogData? GetUserLogData(UserLogType type) => _dataByType.GetValueOrDefault(type);

    protected override void Postprocess(IReadOnlyList<UserLogData> loaded)
    {
        base.Postprocess(loaded);
        _dataByType = loaded.GroupBy(row => row.LogType).ToDictionary(rows => rows.Key, rows => rows.Last());
    }
}
