using LocalServer.People;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvApiModels.LogMq.Common.ClientLog;
using QvMetaTable.Defines;

namespace LocalServer.Battles;

/// <summary>
/// The statistics that battles and the mini-game report when the configuration asks for them. No rule depends on them: of the board the
/// player's profile tells, the rest is only acknowledged.
/// </summary>
internal sealed class TelemetryFeature : IFeature
{
    public void Map(Routes routes)
    {
        Acknowledge(CampaignApi.ClientCampaignPrepare);
        Count(CampaignApi.ClientCampaignWave, static report => report.LogUpdate);
        Count(CampaignApi.ClientCampaignResult, static report => report.LogUpdate);
        Acknowledge(CampaignApi.ClientSkyIslandPrepare);
        Count(CampaignApi.ClientSkyIslandWave, static report => report.LogUpdate);
        Count(CampaignApi.ClientSkyIslandResult, static report => report.LogUpdate);
        Acknowledge(CampaignApi.ClientChallengeTowerPrepare);
        Count(CampaignApi.ClientChallengeTowerWave, static report => report.LogUpdate);
        Count(CampaignApi.ClientChallengeTowerResult, static report => report.LogUpdate);
        Acknowledge(HelperApi.ClientAdventFieldPrepare);
        Count(HelperApi.ClientAdventFieldWave, static report => report.LogUpdate);
        Count(HelperApi.ClientAdventFieldResult, static report => report.LogUpdate);
        Acknowledge(HelperApi.ClientAdventRaidPrepare);
        Count(HelperApi.ClientAdventRaidUpdate, static report => report.LogUpdate);
        Count(HelperApi.ClientAdventRaidResult, static report => report.LogUpdate);
        Acknowledge(LeagueApi.ClientLeaguePrepare);
        Count(LeagueApi.ClientLeagueUpdate, static report => report.LogUpdate);
        Count(LeagueApi.ClientLeagueResult, static report => report.LogUpdate);
        Acknowledge(LeagueApi.ClientTopHonorLeaguePrepare);
        Count(LeagueApi.ClientTopHonorLeagueUpdate, static report => report.LogUpdate);
        Count(LeagueApi.ClientTopHonorLeagueResult, static report => report.LogUpdate);
        Acknowledge(LeagueApi.ClientTopHonorTournamentPrepare);
        Count(LeagueApi.ClientTopHonorTournamentUpdate, static report => report.LogUpdate);
        Count(LeagueApi.ClientTopHonorTournamentResult, static report => report.LogUpdate);
        Acknowledge(GuildApi.ClientGuildRaidPrepare);
        Count(GuildApi.ClientGuildRaidUpdate, static report => report.LogUpdate);
        Count(GuildApi.ClientGuildRaidResult, static report => report.LogUpdate);
        Acknowledge(GuildApi.ClientGuildWarPrepare);
        Count(GuildApi.ClientGuildWarUpdate, static report => report.LogUpdate);
        Count(GuildApi.ClientGuildWarResult, static report => report.LogUpdate);
        Acknowledge(MissionApi.ClientFindWayPrepare);
        Acknowledge(MissionApi.ClientFindWayUpdate);

        routes.ProfileRecords.Add(Write);

        void Acknowledge<TReport>(Endpoint<TReport, bool> endpoint) => routes.Map(endpoint, static (_, _) => true);

        void Count<TReport>(Endpoint<TReport, bool> endpoint, Func<TReport, LogUpdate?> own) => routes.Map(endpoint, (call, report) =>
        {
            if (own(report)?.Common is { } board) call.Player.State<BoardRecords>().Count(board.RemoveBlockCount, board.MaxComboCount);
            return true;
        });
    }

    private static void Write(Call call, Person person, Dictionary<UserLogType, UserLog> records)
    {
        BoardRecords board = call.FindPlayer(person.UserId)?.State<BoardRecords>() ?? BoardRecords.MadeUp(person);
        if (board.Blocks == 0) return;
        records[UserLogType.BlockCombo] = new UserLog { NumVal1 = board.BestCombo };
        records[UserLogType.BlockDestruction] = new UserLog { NumVal1 = board.Blocks };
    }
}
