using QvApiModels.Endpoints;

namespace LocalServer.Guild;

/// <summary>The statistics that clients may send beside raid and war battles. No rule depends on them, so they are only acknowledged.</summary>
internal sealed class BattleLogFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.ClientGuildRaidPrepare, (_, _) => true);
        routes.Map(GuildApi.ClientGuildRaidUpdate, (_, _) => true);
        routes.Map(GuildApi.ClientGuildRaidResult, (_, _) => true);
        routes.Map(GuildApi.ClientGuildWarPrepare, (_, _) => true);
        routes.Map(GuildApi.ClientGuildWarUpdate, (_, _) => true);
        routes.Map(GuildApi.ClientGuildWarResult, (_, _) => true);
    }
}
