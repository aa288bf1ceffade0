using LocalServer.Guild.Attendance;
using LocalServer.Guild.Raids;
using LocalServer.Guild.Wars;
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.War;
using QvApiModels.Inventory.Private;

namespace LocalServer.Guild;

/// <summary>The guild at a glance, and the place where the rewards of finished raids and missed war results are handed over.</summary>
internal sealed class LobbyFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.ObsoleteGetGuildLobby, Look);
        routes.Map(GuildApi.GetGuildLobby, (call, _) => Enter(call));
    }

    /// <summary>A player who was kicked a moment ago still asks, and gets an empty lobby rather than an error.</summary>
    private static GuildLobbyResponse Look(Call call)
    {
        Lodge? guild = Lodges.FindOwn(call);
        return new GuildLobbyResponse
        {
            GuildAttendance = new GuildAttendanceLobby { IsRewarded = AttendanceDays.Today(call.Player).IsRewarded },
            GuildRaid = new GuildRaidLobby { Raid = guild == null ? null : GuildRaid.Current(call, guild).Describe(), Acquires = [] },
            GuildWar = guild == null ? new GuildWarLobby { Acquires = [] } : WarRecords.Lobby(call, guild),
        };
    }

    private static GuildLobbyResponse Enter(Call call)
    {
        GuildLobbyResponse lobby = Look(call);
        GuildDues dues = call.Player.State<GuildDues>();
        if (dues.ForRaids.Count > 0)
        {
            lobby.GuildRaid = new GuildRaidLobby { Raid = dues.LastRaid, Acquires = call.Player.Grant(TransactionReason.GuildRaidReward, dues.ForRaids).All };
            (dues.ForRaids, dues.LastRaid) = ([], null);
        }

        // While a war's result is on show, the result itself pays.
        bool isOnShow = lobby.GuildWar!.WarState == WarState.EndWar && dues.LastWarSeason == WarSchedule.Now(call).Season;
        if (dues.ForWars.Count > 0 && !isOnShow)
        {
            lobby.GuildWar.Acquires = call.Player.Grant(TransactionReason.GuildWarReward, dues.ForWars).All;
            dues.ForWars = [];
        }

        return lobby;
    }
}
