using Game.Services.Texts;
using Game.Ui;
using QvApiModels.Achievement;
using QvApiModels.Member;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Data;

/// <content>What a player has achieved so far.</content>
public sealed partial class UserDataManager
{
    private const string Nothing = "-";

    /// <summary>The lines of a profile, or of the player's own.</summary>
    public List<UserGameLogData> GetGameLogDatas(Profile? profile = null)
    {
        var lines = new List<UserGameLogData>();
        foreach (var (name, log) in (profile ?? Profile)?.TypeToUserLog ?? [])
            if (Enum.TryParse(name, out UserLogType type) && Tables.UserLogRepository.GetUserLogData(type) is { } row)
                lines.Add(new UserGameLogData(row.Id, LocalText.GetString(row.TypeStringId), GetGameLogTypeValueString(row, log)));
        return [.. lines.OrderBy(static line => line.Id)];
    }

    private static string GetGameLogTypeValueString(UserLogData row, UserLog log)
    {
        object[]? values = row.LogType switch
        {
            UserLogType.Campaign => Tables.CampaignRepository.Get(log.NumVal1 ?? 0) is { } stage ? [stage.Chapter, stage.Stage] : null,
            UserLogType.ChallengeTower => Tables.TowerRepository.Get(log.NumVal1 ?? 0) is { } floor ? [floor.StageNum] : null,
            UserLogType.Guild => string.IsNullOrEmpty(log.StrVal1) ? null : [log.StrVal1],
            UserLogType.GuildRaid => string.IsNullOrEmpty(log.StrVal1) || log.NumVal1 == null ? null : [log.StrVal1, log.NumVal1],
            UserLogType.LeagueWar => log.NumVal1 != null && Enum.TryParse(log.StrVal1, out LeagueType league) ? [LeagueUIUtil.GetLeagueName(league), log.NumVal1] : null,
            UserLogType.GuildWar => log.NumVal1 == null || log.NumVal2 == null ? null : [log.NumVal1, log.NumVal2],
            _ => log.NumVal1 == null ? null : [log.NumVal1],
        };
        return values == null ? Nothing : LocalText.GetStringFormat(row.LogStringId, values);
    }
}
