using System.Reflection;

namespace QvApiModels.Endpoints;

/// <summary>Every endpoint of the game server.</summary>
public static class EndpointTable
{
    private static readonly Type[] Groups =
    [
        typeof(AuthApi), typeof(MemberApi), typeof(ChatApi), typeof(CampaignApi), typeof(ChallengeTowerApi), typeof(ExpeditionApi),
        typeof(FleaMarketApi), typeof(PostboxApi), typeof(SkyislandApi), typeof(LeagueApi), typeof(GuildApi), typeof(HeroApi),
        typeof(MissionApi), typeof(HelperApi), typeof(StoreApi), typeof(TavernApi), typeof(InventoryApi),
    ];

    public static IReadOnlyList<Endpoint> All { get; } = [.. Groups.SelectMany(RowsOf)];

    private static IEnumerable<Endpoint> RowsOf(Type group) =>
        group.GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => (Endpoint)field.GetValue(null)!);
}
