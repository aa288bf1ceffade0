using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvApiModels.Inventory.Private;
using ContentsType = QvMetaTable.Defines.ContentsType;

namespace LocalServer.Tests.Guild;

/// <summary>What the guild's tests do again and again.</summary>
internal static class GuildSteps
{
    public const int GuildCoins = 9100009;

    /// <summary>The weakest made-up guild, which lets everybody in.</summary>
    public const long Beginners = 80;

    /// <summary>A Thursday's midnight at which both a raid and a war begin.</summary>
    public static readonly DateTimeOffset CycleStart = new(2027, 3, 11, 0, 0, 0, TimeSpan.Zero);

    /// <summary>A player who may use guilds, with heroes as one has them by then.</summary>
    public static async Task<TestPlayer> NewRecruit(this TestServer server)
    {
        TestPlayer player = await server.NewPlayer();
        int stage = server.Tables.ContentsUnlockRepository.GetValues().Single(row => row.ContentsType == ContentsType.Guild).CampaignStageId;
        player.Arrange(inside =>
        {
            inside.State<CampaignState>().ClearedStageId = stage;
            foreach (var hero in inside.Heroes.All) hero.Level = 25;
            inside.Heroes.Refresh();
        });
        return player;
    }

    public static async Task<TestPlayer> NewMember(this TestServer server, long guildId = Beginners)
    {
        TestPlayer player = await server.NewRecruit();
        Assert.Equal(SendJoinGuildResponse.DONE, (await player.Join(guildId)).Result);
        return player;
    }

    public static async Task<(TestPlayer Manager, long GuildId)> NewGuild(this TestServer server, GuildJoinType joinType = GuildJoinType.AUTO, bool isPublic = true)
    {
        TestPlayer manager = await server.NewRecruit();
        manager.Give(Goods.Currency(Currencies.FreeDiamonds, 200));
        CreateGuildRequest founding = Founding($"Lodge{manager.Id % 1000}");
        (founding.JoinType, founding.Public) = (joinType, isPublic);
        return (manager, (await manager.Send(GuildApi.CreateGuild, founding)).Guild!.GuildId);
    }

    public static CreateGuildRequest Founding(string? name) => new() { Name = name, Intro = "Hello!", MarkId = 1, Language = 1, Public = true };

    public static Task<SendJoinGuildResponse> Join(this TestPlayer player, long guildId) => player.Send(GuildApi.SendJoinGuild, new GuildIdRequest { GuildId = guildId });

    public static Task<GuildLobbyResponse> Lobby(this TestPlayer player) => player.Send(GuildApi.GetGuildLobby, new GuildLobbyRequest());

    public static void Give(this TestPlayer player, params Goods[] goods) => player.Arrange(inside => inside.Grant(TransactionReason.Test, goods));

    public static long Holds(this TestPlayer player, int currencyId) => player.Look(inside => inside.Bag.Currency(currencyId));

    /// <summary>The player's first five heroes, or the next five.</summary>
    public static Deck Deck(this TestPlayer player, int number = 0) =>
        new() { Name = "Troop", HeroIds = player.Look(inside => inside.Heroes.All.Skip(number * 5).Take(5).Select(hero => hero.Id).ToList()) };

    public static void GiveAllHeroes(this TestPlayer player) =>
        player.Give([.. Enumerable.Range(1001, 25).Where(id => player.Look(inside => inside.Heroes.FindByUnit(id) == null)).Select(id => Goods.Hero(id))]);
}
